using ProtoBuf;

namespace ZarnGame;

[ProtoContract]
public class MapSlotEffect_BadEvent : MapSlotEffectBase;
