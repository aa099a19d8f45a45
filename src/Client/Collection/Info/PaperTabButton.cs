using Engine;

namespace ZarnGame.Client;

/// <summary>A tab over the upper edge of a paper panel; the open one takes the paper's colour.</summary>
public class PaperTabButton : TabButtonInUnion
{
    [Part] public SceneObject openLook = null!;

    /// <summary>The open look's copy of a caption that is set in code.</summary>
    public Text? openText;

    public override void Show()
    {
        base.Show();
        openLook.Active = true;
        if (openText != null && txtText != null) openText.Content = txtText.Content;
    }

    public override void Hide()
    {
        base.Hide();
        openLook.Active = false;
    }
}
