using ProtoBuf;

namespace ZarnGame;

/// <summary>A wonder whose view colours up to four owners.</summary>
[ProtoContract]
public class MultiWonderSundry : WonderSundry
{
    public override string GetPrefabName() => "MultiWonderObject";
}
