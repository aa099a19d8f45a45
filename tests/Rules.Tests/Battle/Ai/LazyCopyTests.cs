namespace ZarnGame;

public class LazyCopyTests
{
    [Fact]
    public void AWalkOnALazyCopyEndsLikeOneOnAFullCopyAndLeavesTheBattleAlone()
    {
        string[] ignored = ["m_walks", "m_searches", "logger"];
        for (int seed = 0; seed < 6; seed++)
            RandomBattle.Play(seed, new RandomSetup().Make, battle =>
            {
                var model = battle.dataModel;
                if (model.getCurrentPlayer() is not { currentSlot: not null } walker || battle.pastPIAQueue.Count % 3 != 0) return;
                BattleModel before = model.CopyForAI(), full = model.CopyForAI(), lazy = model.CopyLazily();

                foreach (var copy in (BattleModel[])[full, lazy])
                    RandomGenerator.RunWith(new SeededRandom(1), () => ImaginaryWalk.Move(copy, copy.players[walker.playerIndex], 1 + model.turnCount % 6));

                Assert.Null(GraphDifference.Find(full.CopyForAI(), lazy.CopyForAI(), ignored));
                Assert.Null(GraphDifference.Find(before, model.CopyForAI(), ignored));
            });
    }
}
