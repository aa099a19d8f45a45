using ProtoBuf;

namespace ZarnGame;

[ProtoContract]
public class MapSlotEffect_WonderMulti : MapSlotEffect_Wonder;
