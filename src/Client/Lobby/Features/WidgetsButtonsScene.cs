namespace ZarnGame.Client;

/// <summary>Buttons: plain, grey, held down, and one that leads to a feature which opens.</summary>
public sealed class WidgetsButtonsScene : WidgetsScene
{
    protected override void BuildWidgets()
    {
        var sample = Show<WidgetsButtons>();
        sample.feature.RefreshLevel(out _);
        Step("grey", () => sample.plain.SetInteractableAndGrey(false));
        Step("colours again", () => sample.plain.SetInteractableAndGrey(true));
        Step("open the feature", () =>
        {
            Player.playerDBEntity!.AccountLevel = sample.feature.systemExcel!.levelConstraintMin;
            sample.feature.RefreshLevel(out _);
        });
    }
}
