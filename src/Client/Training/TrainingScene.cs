/*
 * Puts one developers' tool on the canvas and names the actions that can be tried on it. Each
 * scene's BuildScreens creates its tool through Show and hands the actions to Step.
 */
using Engine;
using SkiaSharp;

namespace ZarnGame.Client;

/// <summary>A developers' tool as a screen of its own.</summary>
public abstract class TrainingScene : InterfaceScene
{
    protected override void DrawBackdrop(SKCanvas canvas) => Backdrop.Dusk.Draw(canvas, new SKRect(0, 0, 1920, 1080));

    /// <summary>
    /// The template must bear the name of the type and carry the component on its root object.
    /// </summary>
    protected T Show<T>() where T : Component => StaticDataGetter.Templates.Instantiate(typeof(T).Name, Canvas.Transform)!.GetComponent<T>()!;
}

public sealed class SimulatorScene : TrainingScene
{
    protected override void BuildScreens()
    {
        var screen = Show<ML_Entry>();
        var firstSeat = screen.Object.GetComponentInChildren<Dropdown>()!;
        // The open list lies over the controls below it.
        Tolerate(ScreenFaultKind.ControlCovered, "ML_Entry");
        // The same Toggle opens and closes the list, so these two steps belong together; without
        // the second, the list would still cover controls when battles are created.
        Step("Choose a seat", firstSeat.Toggle);
        Step("Close the list", firstSeat.Toggle);
        Step("Create battles", screen.OnClick_CreateGame);
        Step("Clear", screen.OnClick_ClearFinishGames);
    }
}

public sealed class EloTestScene : TrainingScene
{
    protected override void BuildScreens() => Step("Reset", Show<AIELOTestManager>().Reset);
}

public sealed class SearchTimingScene : TrainingScene
{
    protected override void BuildScreens()
    {
        var test = Show<TestAIBehaviourScript>();
        // Depth 2 reaches the search as 1, which is far less work than the depths behind the keys.
        Step("Search", () => test.Test_Time(2));
    }
}
