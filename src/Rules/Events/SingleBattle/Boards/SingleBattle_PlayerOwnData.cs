/*
 * Declares a protobuf contract without members, so it carries no data.
 */
using ProtoBuf;

namespace ZarnGame;

[ProtoContract]
public class SingleBattle_PlayerOwnData;
