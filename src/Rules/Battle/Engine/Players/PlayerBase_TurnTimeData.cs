/*
 * Keeps one float per kind of turn time figure, where a missing entry reads as 0.
 */
namespace ZarnGame;

/// <summary>How a player used their time, for the turn time rules.</summary>
public class PlayerBase_TurnTimeData
{
    /// <summary>
    /// Must match the numbering of the enum below: ClearSingleTurnData removes RemainTime_PrevTurn
    /// (21) but keeps PlayCard_Total (101). A new per-turn figure therefore needs a number under
    /// 100.
    /// </summary>
    private const int FirstWholeBattleCounter = 100;

    public static readonly EType_PlayerBase_TurnTimeData[] allEnumArray = Enum.GetValues<EType_PlayerBase_TurnTimeData>();

    public Dictionary<EType_PlayerBase_TurnTimeData, float> table = new(allEnumArray.Length);

    public float GetValue(EType_PlayerBase_TurnTimeData type) => table.GetValueOrDefault(type);

    public void SetValue(EType_PlayerBase_TurnTimeData type, float value) => table[type] = value;

    /// <summary>
    /// Works without prior setup: adding 2.5 to a missing entry stores 0 + 2.5.
    /// </summary>
    public void AddValue(EType_PlayerBase_TurnTimeData type, float value) => SetValue(type, GetValue(type) + value);

    public void ClearOne(EType_PlayerBase_TurnTimeData type) => table.Remove(type);

    public void ClearAll() => table.Clear();

    public void ClearSingleTurnData()
    {
        // Runs over the enum's values rather than the table, so entries can be removed during the
        // loop.
        foreach (var type in allEnumArray)
            if ((int)type < FirstWholeBattleCounter) table.Remove(type);
    }
}

/// <summary>Values below 100 refer to the last turn, the others to the whole battle.</summary>
public enum EType_PlayerBase_TurnTimeData
{
    PlayCard_Prev = 1,
    TurnCount_Prev = 10,
    TurnCount_NormalEnd_Prev = 11,
    TurnTime_prevTurn = 20,
    RemainTime_PrevTurn = 21,
    PlayCard_Total = 101,
    TurnCount_Total = 110,
    TurnCount_NormallyEnd_Total = 111,
    ReservedTime_Total = 120,
}
