using ProtoBuf;

namespace ZarnGame;

/// <summary>A purely decorative map object.</summary>
[ProtoContract]
public class UselessSundryObject : SundryObjectBase;
