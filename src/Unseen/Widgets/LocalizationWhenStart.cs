using Engine;

namespace ZarnGame.Unseen;

/// <summary>Shows a text in the player's language as soon as its object starts.</summary>
[NeedsRect]
public class LocalizationWhenStart : Component
{
    public string Category = "";
    public string ID = "";

    /// <summary>Shows it again, a moment later: the language may have changed.</summary>
    public async void Init()
    {
        await Delay.NextFrame();
        if (this != null) Apply();
    }

    protected override void OnStarted() => Apply();

    private void Apply()
    {
        if (GetComponent<Text>() is { } text) text.Content = Localizer.GetLocalization(Category.Trim(), ID.Trim());
    }
}
