/*
 * Lists the inputs that guided steps allow, one per row. Rows may share an actionID, which is also
 * the key into the wrong-message table. Rows with the same actionID therefore report the same
 * message and the same flag.
 */
using ProtoBuf;

namespace Morvia.Game.Entity;

/// <summary>An input that a guided step allows.</summary>
[ProtoContract]
[RowsShareIds]
public class CustomFightForceActExcelEntity : DataWithID<int>
{
    [ProtoMember(1)] public int actionID { get; init; }
    [ProtoMember(10)] public ETutorialPIAType piaType { get; init; }
    [ProtoMember(20)] public int cardID { get; init; }
    [ProtoMember(25)] public bool isFromDeck { get; init; }
    [ProtoMember(30)] public int targetSlotX { get; init; }
    [ProtoMember(40)] public int targetSlotY { get; init; }
    [ProtoMember(50)] public int targetPlayerID { get; init; }

    public override int ID => actionID;

    /// <summary>0 if the step has no message of its own.</summary>
    public GameOPResultCode ForcePIAWrongMessage => WrongMessageExcel?.wrongMessageResultCode ?? default;

    public bool useCustomResultCode => WrongMessageExcel is { useCustomResultCode: true };

    /// <summary>
    /// Null if the actionID has no row there; the result code then falls back to its default and
    /// useCustomResultCode to false.
    /// </summary>
    private CustomFightWrongMesExcelEntity? WrongMessageExcel => CustomFightWrongMesExcelManager.Instance.GetDataByID(actionID);
}

public sealed class CustomFightForceActExcelManager : ExcelManager<CustomFightForceActExcelManager, CustomFightForceActExcelEntity, int>
{
    /// <summary>
    /// Returns the rows ungrouped, so a caller has to sort them by actionID itself.
    /// </summary>
    public List<CustomFightForceActExcelEntity> GetAllForceActionData() => GetList();
}

public enum ETutorialPIAType
{
    NONE = 0,
    RollDice = 1,
    UseCard = 2,
    UseSlotDeckCard = 3,
    UseActiveSkill = 4,
    SellCard = 5,
    BuildWonder = 6,
    NoAction = 999,
}
