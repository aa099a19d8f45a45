using Engine;

namespace ZarnGame;

/// <summary>A tab over the upper edge of a paper panel; the open one takes the paper's colour.</summary>
public class PaperTabButton : TabButtonInUnion
{
    [Part] public SceneObject openLook = null!;

    public override void Show()
    {
        base.Show();
        openLook.Active = true;
    }

    public override void Hide()
    {
        base.Hide();
        openLook.Active = false;
    }
}
