using Engine;

namespace ZarnGame.Client;

/// <summary>The background and banner of one kind of ranking card.</summary>
[NeedsRect]
public class SingleBattle_ShareRanking_ReferenceGroup : Component
{
    [Part] private Text bannerText = null!;

    public void SetActive(bool isActive) => Object.Active = isActive;

    public void SetBannerText(string text) => bannerText.Content = text;
}
