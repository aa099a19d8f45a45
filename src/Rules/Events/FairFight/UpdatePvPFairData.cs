/*
 * Wraps one fair-fight round of a player as an optional protobuf member.
 */
using ProtoBuf;

namespace ZarnGame;

[ProtoContract]
public class UpdatePvPFairData
{
    [ProtoMember(10)] public PvPFairFightPlayerMainDBEntity? newPlayerOverallData { get; set; }
}
