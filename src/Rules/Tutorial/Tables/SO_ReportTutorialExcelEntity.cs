using ProtoBuf;

namespace Morvia.Game.Entity;

/// <summary>A step flag as a progress report lists it. The game doesn't load this table.</summary>
[ProtoContract]
public class SO_ReportTutorialExcelEntity : DataWithID<int>
{
    [ProtoMember(10)] public int index { get; init; }
    [ProtoMember(20)] public int tutorialType { get; init; }
    [ProtoMember(30)] public string flagName { get; init; } = "";
    [ProtoMember(40)] public string flagDesc { get; init; } = "";
    [ProtoMember(50)] public bool isMainReortFlag { get; init; }
    [ProtoMember(60)] public int order { get; init; }

    public override int ID => index;
}
