/*
 * Opens board 2 on a 960 by 540 headless host and steps once, so derived tests begin with a board
 * already shown and share its host until Dispose.
 */
using Engine;

namespace ZarnGame;

/// <summary>A board that is set up and stands still.</summary>
public abstract class BoardTest : IDisposable
{
    protected const int CakeIsland = 2;

    protected BoardTest()
    {
        Host = new HeadlessHost(960, 540);
        Board = ShownBoard.Open(CakeIsland);
        Host.Step();
    }

    protected HeadlessHost Host { get; }

    protected ShownBoard Board { get; set; }

    protected RigBattleCharacter Token => (RigBattleCharacter)Board.GetCharacter(0)!;

    public void Dispose() => Host.Dispose();
}
