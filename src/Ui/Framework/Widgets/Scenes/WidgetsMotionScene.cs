using Engine;

namespace ZarnGame.Ui;

/// <summary>Elements that come, go and pulse, and the ways of pressing one.</summary>
public sealed class WidgetsMotionScene : WidgetsScene
{
    protected override void BuildWidgets()
    {
        var sample = Show<WidgetsMotion>();
        Step("hide", () => sample.shown.Hide(CancellationToken.None).Forget());
        Step("show", () => sample.shown.Play(CancellationToken.None).Forget());
        Step("pulse", () => sample.pulsing.Play(CancellationToken.None).Forget());
    }
}
