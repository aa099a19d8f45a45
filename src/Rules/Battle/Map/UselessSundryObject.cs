using ProtoBuf;

namespace ZarnGame;

/// <summary>Scenery.</summary>
[ProtoContract]
public class UselessSundryObject : SundryObjectBase;
