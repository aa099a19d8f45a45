using ProtoBuf;

namespace ZarnGame;

/// <summary>One use of a card or skill: which card, at what, and the random values drawn for it.</summary>
[ProtoContract]
public partial class UsingCardInput
{
    [ProtoMember(10)] public int casterIndex;
    /// <summary>From the hand; otherwise the top card of the slot deck.</summary>
    [ProtoMember(12)] public bool isFromDeck;
    [ProtoMember(15)] public int controlIndex;
    [ProtoMember(20)] public MapSlotCoordinate targetSlot;
    [ProtoMember(30)] public int targetPlayerIndex;
    // What these two mean is the card's matter.
    [ProtoMember(40)] public int otherParam1;
    [ProtoMember(50)] public int otherParam2;
    [ProtoMember(60)] public List<double> randomValues = [];
    /// <summary>Cast by a blessing: it lies in no pile and costs nothing.</summary>
    [ProtoMember(70)] public bool isCastByBless;
    /// <summary>Cast by a map slot, likewise.</summary>
    [ProtoMember(80)] public bool isFromSlot;

    public int cardId;

    public UsingCardInput Clone()
    {
        var copy = (UsingCardInput)MemberwiseClone();
        copy.randomValues = [.. randomValues];
        return copy;
    }

    /// <summary>The text of replay records.</summary>
    public string ToRecordString() => throw new NotImplementedException();

    public void AbsorbReocrdString(string text) => throw new NotImplementedException();

    public override string ToString() => throw new NotImplementedException();
}
