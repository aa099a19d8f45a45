/*
 * Lays out a meadow and offers two steps, which instantiate the template that records a throw and
 * the one whose die swaps textures.
 */
namespace ZarnGame.Battle;

/// <summary>The tools with which dice and their throws are made.</summary>
public sealed class DiceRecorderScene : Scene
{
    protected override void Build()
    {
        var stage = new BoardStage(default, 48);
        stage.PutDrawing(static canvas => new IslandGround(default, 80, 80, 16).Draw(canvas, IslandTheme.Meadow), default, new(1600, 1240), -4);

        Step("record", static () => StaticDataGetter.Templates.Instantiate("DiceRecorder"));
        // Ends on 5 after 1 second, as the clip's speed is its length divided by that 1.
        Step("swap textures", static () => StaticDataGetter.Templates.Instantiate("RetexturedDice")!.GetComponent<CreateDiceFromValue>()!.Init(5, 1));
    }
}
