/*
 * Checks the shortcuts for imagined walks against plain full copies of the battle model. Seeded
 * random battles call back with live positions; each test samples some of them, walks on copies
 * and compares the resulting object graphs, leaving out the named fields. The live model is only
 * the source of copies.
 */
namespace ZarnGame;

public class LazyCopyTests
{
    [Fact]
    public void AWalkOnALazyCopyEndsLikeOneOnAFullCopyAndLeavesTheBattleAlone()
    {
        string[] ignored = ["m_walks", "m_searches", "logger"];
        for (var seed = 0; seed < 6; seed++)
            RandomBattle.Play(seed, new RandomSetup().Make, battle =>
            {
                var model = battle.dataModel;
                if (model.getCurrentPlayer() is not { currentSlot: not null } walker || battle.pastPIAQueue.Count % 3 != 0) return;
                // All three copies are taken before any walk, so "before" can later show whether
                // walking on the lazy copy changed the live model.
                BattleModel before = model.CopyForAI(), full = model.CopyForAI(), lazy = model.CopyLazily();

                foreach (var copy in (BattleModel[])[full, lazy])
                    RandomGenerator.RunWith(new SeededRandom(1), () => ImaginaryWalk.Move(copy, copy.players[walker.playerIndex], 1 + model.turnCount % 6));

                Assert.Null(GraphDifference.Find(full.CopyForAI(), lazy.CopyForAI(), ignored));
                Assert.Null(GraphDifference.Find(before, model.CopyForAI(), ignored));
            });
    }

    [Fact]
    public void WalksThatShareTheirWayEndLikeSingleOnes()
    {
        string[] ignored = ["m_walks", "m_searches", "counter"];
        for (var seed = 0; seed < 6; seed++)
            RandomBattle.Play(seed, new RandomSetup().Make, battle =>
            {
                var model = battle.dataModel;
                if (model.getCurrentPlayer() is not { currentSlot: not null } walker || battle.pastPIAQueue.Count % 5 != 0) return;
                // One object answers for all six lengths in rising order, while each single walk
                // starts again from the live model.
                var walks = new ImaginaryWalks(model, walker.playerIndex, longest: 6);
                for (var steps = 1; steps <= 6; steps++)
                {
                    var single = model.CopyForAI();
                    ImaginaryWalk.Move(single, single.players[walker.playerIndex], steps);
                    Assert.Null(GraphDifference.Find(single.CopyForAI(), walks.After(steps).CopyForAI(), ignored));
                }
            });
    }
}
