using ProtoBuf;

namespace Morvia.Game.Entity;

/// <summary>A step of a named combo of a scripted computer player.</summary>
[ProtoContract]
public class AI_PuzzleComboExcelEntity : DataWithID<string>
{
    [ProtoMember(1)] public string comboName { get; init; } = "";
    [ProtoMember(10)] public int index { get; init; }
    [ProtoMember(20)] public int cardId { get; init; }
    [ProtoMember(30)] public EPuzzleAIUseCardType useCardType { get; init; }
    [ProtoMember(40)] public string useCardParam { get; init; } = "";

    public override string ID => $"{comboName}_{index}";
}
