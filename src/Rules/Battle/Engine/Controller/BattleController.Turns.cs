namespace ZarnGame;

// The steps of a turn after the dice throw. Each calls the next one, unless one of its actions interrupts: then the
// input action that answers goes on from there.
public partial class BattleController
{
    public void MainSequence_StartMoveSteps(PlayerBase player) => throw new NotImplementedException();

    public void MainSequence_TriggerCurrentSlotNPC(PlayerBase player) => throw new NotImplementedException();

    public void MainSequence_TriggerNeighborSlotNPC(PlayerBase player) => throw new NotImplementedException();

    public void MainSequence_TriggerCurrentSlotEffect(PlayerBase player) => throw new NotImplementedException();

    public void MainSequence_TriggerOnStaySlotBuff(PlayerBase player) => throw new NotImplementedException();

    public void MainSequence_SomeoneTurnEnd(PlayerBase player) => throw new NotImplementedException();

    public void MainSequence_GeneralChangeTurn() => throw new NotImplementedException();

    public void MainSequence_PrepareNextTurn(PlayerBase player) => throw new NotImplementedException();

    public virtual void Sync_TurnEnd(PlayerBase player) { }
}
