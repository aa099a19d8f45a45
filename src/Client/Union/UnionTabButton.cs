/*
 * Keeps closedLook opposite to the tab's state: Show turns it off and Hide turns it on, after the
 * base call.
 */
using Engine;

namespace ZarnGame;

/// <summary>A tab button of the <see cref="UnionPanel"/>.</summary>
public class UnionTabButton : PaperTabButton
{
    [Part] public SceneObject closedLook = null!;

    public override void Show()
    {
        base.Show();
        closedLook.Active = false;
    }

    public override void Hide()
    {
        base.Hide();
        closedLook.Active = true;
    }
}
