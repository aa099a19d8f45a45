using Engine;

namespace ZarnGame.Client;

/// <summary>A notice with one section for the current round and one for a past round. Nothing opens it at present.</summary>
public class LotteryPopup : UIPopupBase
{
    [Part] private SceneObject currentSection = null!;
    [Part] private SceneObject pastSection = null!;

    public void UpdateLotteryInfo(bool isCurrent)
    {
        currentSection.Active = isCurrent;
        pastSection.Active = !isCurrent;
    }

    public void OnClick_Back() => Screens.ClosePopupDirectly<LotteryPopup>();
}
