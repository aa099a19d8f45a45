/*
 * Registers named steps that show bubbles, toasts, bars and the log through the shared Manager.
 * The three bubble steps share one target and differ only in direction. Their order counts where
 * one step undoes another, as with the bar that holds back presses.
 */
using System.Numerics;
using Engine;

namespace ZarnGame.Ui;

/// <summary>Messages that need no answer, and what holds back presses.</summary>
public sealed class MessagesNotesScene : InterfaceScene
{
    private static readonly Vector3 OnScreen = new(700, 500, 0);

    protected override void BuildScreens()
    {
        // The cast needs a RectTransform, so the object is made with rect: true.
        var target = (RectTransform)new SceneObject("Target", Canvas.Transform, rect: true).Transform;
        Step("bubble", () => Explain(target, EShowDirection.Up));
        Step("bubble below", () => Explain(target, EShowDirection.Down));
        Step("bubble beside", () => Explain(target, EShowDirection.Right));
        Step("toast at a place", () => Manager.ShowLifeTimeMessageWithPos(OnScreen, "Somebody stands here", 30, poseInMousePos: true));
        Step("rising message", () => Manager.ShowMessage("Friends get half of it"));
        Step("not there yet", () => Manager.PopupDirectly<NotFinishFunctionFadePanel>());
        Step("hold back presses", () => Manager.ShowBar<TransparentBar>());
        // Takes down the bar of the step before. Left up, TransparentBar reports a lost connection
        // after its timeout, 5 seconds by default.
        Step("answer", () => Manager.HideBar<TransparentBar>());
        Step("log", () => Manager.GetPanel<ErrorLogPanel>(EUIPanelType.Bar).Show(() => ErrorLogPanel.Instance!.SetText("Nothing went wrong.")));
    }

    private void Explain(RectTransform target, EShowDirection direction)
    {
        // Init comes first, so the bubble has its target, text and direction by the time it is
        // shown.
        Manager.GetPanel<DescriptionPopup>(EUIPanelType.Bar).Init(target, "Freezes every rival in a line of five slots.", direction);
        Manager.ShowBar<DescriptionPopup>();
    }
}
