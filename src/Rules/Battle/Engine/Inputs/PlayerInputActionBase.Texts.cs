/*
 * Builds an action's replay row and its log texts from the action's fields.
 */
namespace ZarnGame;

// What an action tells the log and the replay.
public partial class PlayerInputActionBase
{
    public virtual BattleRecordPIADBEntity getRecord() => new()
    {
        className = GetType().FullName!, turn = turn, otherParam1 = "NULL", otherParam2 = "NULL",
        time = time, isForecedByServer = isServerForceAction, mSecond = mSecond, roundTripTime = roundTripTime,
    };

    /// <summary>
    /// Takes back only the index; turn, time and the other columns of the row are not read here.
    /// </summary>
    public virtual void AbsorbRecord(BattleRecordPIADBEntity row) => piaIndex = row.index;

    public virtual string GetPIALog() => GetType().Name + " ";

    public override string ToString() =>
        $"{GetType().Name} [{(isServerForceAction ? "FORCE, " : "")}{(requirePlayerIndex ? $"player = {playerIndex}" : "")}]";
}
