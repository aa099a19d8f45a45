using ProtoBuf;

namespace ZarnGame;

/// <summary>A change that an event battle makes to the player's deck.</summary>
[ProtoContract]
public class AdditionalDeckCardData
{
    [ProtoMember(1)] public AdditionalDeckCardType cardType;
    [ProtoMember(10)] public int cardID;
    [ProtoMember(20)] public int orderIndeck;
    [ProtoMember(30)] public int cardLv;
}

public enum AdditionalDeckCardType
{
    ReplaceChar = 1,
    ReplaceCard = 2,
    InsertAfterCard = 3,
}
