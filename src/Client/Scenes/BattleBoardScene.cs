namespace ZarnGame;

/// <summary>The boards of all battles with everything that can stand on them. Nothing is played.</summary>
public sealed class BattleBoardScene : Scene
{
    protected override void Build()
    {
        var board = ShownBoard.Open(2);
        foreach (var arena in ArenaSettingExcelManager.Instance.GetList().DistinctBy(static arena => arena.mapFileName))
        {
            Step(arena.mapFileName, () => board = ShownBoard.Open(arena.id));
        }
        Step("Mirrored", () => board = ShownBoard.Open(3, seat: 1));
        Step("NextTurn", () => board.GiveTurn(1));
        Step("Rides", () => board.ShowRides());
        Step("Walk", () => board.playerBehaList.ForEach(static token => token.SetApproximationSpeed(1)));
    }
}
