using ProtoBuf;

namespace ZarnGame;

[ProtoContract]
public class MapSlotEffect_GoodEvent : MapSlotEffectBase;
