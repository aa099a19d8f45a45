/*
 * Weighs the step counts from 1 to 6 by the life they would cost and draws one at random. The cost
 * comes from walking each count on a copy of the model through ImaginaryWalk.
 */
namespace ZarnGame;

// A weak computer player that picks its own dice value, preferring steps that cost it life. Currently unused.
public partial class RollDicePIAction
{
    private const int Faces = 6;

    public bool CurrentPlayerIsPoorAI(BattleController controller) => false;

    /// <summary>The life that walking 1 to 6 steps would cost.</summary>
    public List<int> GetNextSixTileLifeOffset(BattleController controller)
    {
        var losses = new List<int>();
        for (var steps = 1; steps <= Faces; steps++)
        {
            // A fresh copy for each count, so that one walk doesn't affect the next or the real
            // battle.
            var model = controller.dataModel.CopyForAI();
            var walker = model.getCurrentPlayer()!;
            var before = walker.currentLife;
            ImaginaryModelUpdateAsIfPlayerMove(model, walker, steps);
            losses.Add(before - walker.currentLife);
        }
        return losses;
    }

    public int ReturnDiceValueForAI(BattleController controller)
    {
        // A walk that gains life has a negative loss and gets weight 0.
        var weights = GetNextSixTileLifeOffset(controller).ConvertAll(static loss => Math.Max(0, loss));
        var mark = RandomGenerator.nextInt(0, weights.Sum());
        var sum = 0;
        // With weights 0, 3, 1, 0, 0, 0 and a mark of 2, the running sum first reaches the mark at
        // index 1, which gives the value 2.
        return 1 + weights.FindIndex(weight => (sum += weight) >= mark);
    }

    public void ImaginaryModelUpdateAsIfPlayerMove(BattleModel model, PlayerBase walker, int steps) => ImaginaryWalk.Move(model, walker, steps);

    public void ImaginaryModelUpdateAsIfPlayerStay(BattleModel model, PlayerBase walker) => ImaginaryWalk.Stay(model, walker);
}
