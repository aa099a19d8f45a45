/*
 * Keeps the fixed-card settings of a chest type. The mere presence of a row matters:
 * ChestRewardFunction.CreateNewChest_FromPreset then takes the CreateNewChest_FixCards path
 * instead of rolling slots.
 */
using ProtoBuf;

namespace Morvia.Game.Entity;

/// <summary>How many of a player's fixed cards a chest draws.</summary>
[ProtoContract]
public class ChestFixCardExcelEntity : DataWithID<string>
{
    [ProtoMember(3)] public string chestType { get; init; } = "";
    [ProtoMember(10)] public int NumberOfCardsInPool { get; init; }
    [ProtoMember(20)] public float NumberOfCardsDraw { get; init; }
    [ProtoMember(30)] public bool WillDrawByWeight { get; init; }
    [ProtoMember(40)] public int DrawByWeightNumber { get; init; }

    public override string ID => chestType;
}

public sealed class ChestFixCardExcelManager : ExcelManager<ChestFixCardExcelManager, ChestFixCardExcelEntity, string>;
