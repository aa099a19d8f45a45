using ProtoBuf;

namespace ZarnGame;

/// <summary>Fixed growth levels in place of the computed ones.</summary>
[ProtoContract]
public class WrapperForOverrideGrowthLv
{
    [ProtoMember(10)] public int overrideCardGrowthLv;
    [ProtoMember(20)] public int overrideCharCardGrowthLv;
}
