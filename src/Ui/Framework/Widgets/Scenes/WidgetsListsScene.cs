/*
 * Moves the list of WidgetsLists in two ways: by a sudden vertical speed and by scrolling to a
 * given position.
 */
using System.Numerics;

namespace ZarnGame.Ui;

/// <summary>Long lists and their rows.</summary>
public sealed class WidgetsListsScene : WidgetsScene
{
    protected override void BuildWidgets()
    {
        var sample = Show<WidgetsLists>();
        Step("throw the list", () => sample.view.Velocity = new Vector2(0, 9000));
        Step("go to the end", () => sample.ScrollTo(1));
    }
}
