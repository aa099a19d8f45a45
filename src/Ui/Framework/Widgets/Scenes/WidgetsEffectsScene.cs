/*
 * Lists the steps that play the effects of WidgetsEffects, one after another, on a single shared
 * sample.
 */
namespace ZarnGame.Ui;

/// <summary>Motion, light and pictures of the screen.</summary>
public sealed class WidgetsEffectsScene : WidgetsScene
{
    protected override void BuildWidgets()
    {
        var sample = Show<WidgetsEffects>();
        var darkening = sample.GetComponentInChildren<AllImageColorGrey>()!;
        Step("shake", () => sample.shaken.StartShaking(1));
        Step("flash", () => sample.flashing.Flash(1, 0));
        // Darkening and lightening pass the same method, which switches between both looks, so the
        // order of these two steps matters.
        Step("darken", darkening.SwitchAllImageColorGrey);
        Step("lighten", darkening.SwitchAllImageColorGrey);
        Step("split the screen", sample.Split);
        Step("blur the screen", sample.Blur);
    }
}
