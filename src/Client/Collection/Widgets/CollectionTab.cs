/*
 * Switches a tab between an open and a closed look. Show and Hide set both objects, so one look is
 * visible after either call; the red hint is left to other code.
 */
using Engine;

namespace ZarnGame.Client;

/// <summary>A tab over the collection's page.</summary>
public class CollectionTab : TabButtonInCardDeck
{
    [Part] public SceneObject redHint = null!;
    [Part] private SceneObject openLook = null!;
    [Part] private SceneObject closedLook = null!;

    public override void Show()
    {
        openLook.Active = true;
        closedLook.Active = false;
    }

    public override void Hide()
    {
        openLook.Active = false;
        closedLook.Active = true;
    }
}
