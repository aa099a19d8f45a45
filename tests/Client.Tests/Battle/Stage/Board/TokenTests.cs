/*
 * Checks the figure that stands for a player: its speed, attack callbacks, mirroring, brightness
 * and layer. Most tests give the token of player 0 an order, let the host run if the result takes
 * time, and read the state of its animator or renderer. Token looks the figure up on the current
 * Board, so after a new board is opened it means the new figure. The speeds expected here rest on
 * host steps of a sixtieth of a second.
 */
using Engine;

namespace ZarnGame;

public sealed class TokenTests : BoardTest
{
    [Fact]
    public void ItSpeedsUpAndSlowsDownWithoutPassingItsGoal()
    {
        Token.SetApproximationSpeed(1);
        Host.Step();
        // Speed grows by 5 per second, so 1 is reached after twelve steps. The long wait that
        // follows shows that it is held there.
        Assert.Equal(5 / 60f, Token.currentSpeed, 3);
        Host.Wait(3);
        Assert.Equal(1, Token.currentSpeed);
        Assert.True(Token.animator!.IsInState("Walk"));

        Token.SetDirectSpeed(.05f);
        Token.SetApproximationSpeed(-2);
        Host.Step();
        // Slowing takes .5 per second, so .05 is used up after six steps. The speed must then stay
        // at 0 and not follow the goal of -2 below it.
        Assert.Equal(.05f - .5f / 60, Token.currentSpeed, 3);
        Host.Wait(1);
        Assert.Equal(0, Token.currentSpeed);
        Assert.True(Token.animator.IsInState("Idle"));
    }

    [Theory]
    [InlineData(true, "hit end")]
    [InlineData(false, "end")]
    public void AnAttackTellsItsHitAndItsEnd(bool undisturbed, string told)
    {
        List<string> calls = [];
        Token.Attack(_ => calls.Add("end"), _ => calls.Add("hit"));
        Host.Step(2);
        // The hurt animation breaks in before the blow lands, so the hit is never told, but the
        // end still must be, or whoever waits for the attack would hang.
        if (!undisturbed) Token.SetAnimHurt();
        Host.Wait(2);
        Assert.Equal(told, string.Join(' ', calls));
        // A finish that comes once more, after the end has been told, must not tell it again.
        Token.OnAttackFinish();
        Assert.Equal(told, string.Join(' ', calls));
    }

    [Fact]
    public void EveryStateThatTheRulesAskForCanBeShown()
    {
        // The animator's trigger must be named exactly like the enum value. MAX is left out.
        foreach (var state in Enum.GetValues<PlayerState>().Where(static state => state != PlayerState.MAX))
            Assert.True(Token.animator!.HasTrigger($"{state}"), $"{state}");
    }

    [Theory]
    [InlineData(EDirection.Down, false, "")]
    [InlineData(EDirection.Left, false, FigureSkeletons.Back)]
    [InlineData(EDirection.Middle, true, "")]
    [InlineData(EDirection.Right, true, "")]
    [InlineData(EDirection.Up, true, FigureSkeletons.Back)]
    public void ItIsMirroredInsteadOfTurned(EDirection direction, bool flipped, string view)
    {
        Token.SetRotation(direction);
        // Two skins and a flip make four ways: Down and Right share the front, Left and Up the
        // back, and Right and Up are the flipped ones. Middle looks like Right.
        Assert.Equal((flipped, view), (Token.rigBillboard!.isFlip, ((SkeletonRenderer)Token.meshRenderer!).Skin));
        Board = ShownBoard.Open(CakeIsland, seat: 1);
        Token.SetRotation(direction);
        Assert.Equal(!flipped, Token.rigBillboard!.isFlip);
    }

    [Fact]
    public void WhoeverHasTheTurnIsBrightAndInFront()
    {
        Board.GiveTurn(1);
        var (waiting, acting) = (Look(0), Look(1));
        // The values are drawing order, _GrayScale and layer: whoever waits is dimmed to .5 and
        // lies below the acting token's 351.
        Assert.Equal((300, .5f, "Player"), waiting);
        Assert.Equal((351, 1, "Outline"), acting);

        (int, float, string) Look(int player)
        {
            var drawn = ((RigBattleCharacter)Board.GetCharacter(player)!).meshRenderer!;
            drawn.Overrides!.TryGetFloat("_GrayScale", out var light);
            return (drawn.Order, light, drawn.Object.ObjectLayer == LayerNames.Objects.NumberOf("Outline") ? "Outline" : "Player");
        }
    }

    [Fact]
    public void AScreenShowsTheLastCharacterThatItWasAskedFor()
    {
        var screen = new SceneObject("Screen", rect: true).AddComponent<Canvas>().Object.AddComponent<CharCardInfoPanel_Rig>();
        // A click before any figure has been made must do no harm.
        screen.OnClickRig();
        screen.CreateRig(charId: 1011, 20);
        // The second request comes before the host has stepped, so the first figure must not turn
        // up beside it.
        screen.CreateRig(charId: 1021, 20);
        Host.Step(3);
        var shown = Assert.Single(screen.Transform.Children).GetComponent<RigBattleCharacter>()!;
        Assert.Equal(("Sorrel", 25), (((SkeletonRenderer)shown.meshRenderer!).Skeleton!.Name, shown.meshRenderer.Order));
        screen.OnClickRig();
        Host.Step(2);
        Assert.False(shown.animator!.IsInState("Idle"));
    }

    [Theory]
    [InlineData(3, 5, "BackObjectLayer")]
    [InlineData(5, 3, "FrontObjectLayer")]
    [InlineData(4, 4, "FrontObjectLayer")]
    public void ItsLayerIsThatOfItsCell(int x, int y, string layer)
    {
        Token.SetToZarnGamePosition(x, y);
        Assert.Equal(layer, Token.meshRenderer!.SortingLayer);
        // The swapped cell would give the other layer whenever x and y differ, so this shows that
        // the layer is really kept.
        Token.SetToZarnGamePosition_KeepLayer(y, x);
        Assert.Equal(layer, Token.meshRenderer.SortingLayer);
    }
}
