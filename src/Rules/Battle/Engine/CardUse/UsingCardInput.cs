using System.Globalization;
using ProtoBuf;

namespace ZarnGame;

/// <summary>One use of a card or skill: which card, at what, and the random values drawn for it.</summary>
[ProtoContract]
[ProtoReserved(90)]
public partial class UsingCardInput
{
    [ProtoMember(10)] public int casterIndex;
    /// <summary>From the hand; otherwise the top card of the slot deck.</summary>
    [ProtoMember(12)] public bool isFromDeck;
    [ProtoMember(15)] public int controlIndex;
    [ProtoMember(20)] public MapSlotCoordinate targetSlot;
    [ProtoMember(30)] public int targetPlayerIndex;
    // Each card defines the meaning of the two extra parameters.
    [ProtoMember(40)] public int otherParam1;
    [ProtoMember(50)] public int otherParam2;
    /// <summary>Made on first use, because a refused input never gets any.</summary>
    [ProtoMember(60)] public List<double> randomValues { get => field ??= []; set; }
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
    public string ToRecordString() => string.Create(
        CultureInfo.InvariantCulture,
        $"{casterIndex}:{isFromDeck}:{controlIndex}:{targetSlot.ToRecordString()}:{targetPlayerIndex}:" +
        $"{otherParam1}:{otherParam2}:{Join(randomValues)}:{isCastByBless}");

    private static string Join(List<double> values) => string.Join(',', values.Select(static value => value.ToString(CultureInfo.InvariantCulture)));

    /// <summary>Parses a record string; values read before a malformed part are kept.</summary>
    public void AbsorbReocrdString(string text)
    {
        var parts = text.Split(':');
        targetSlot = default;
        randomValues = [];
        if (parts.Length < 9 && text.Length == 0) return;

        var next = 0;
        string Part() => next < parts.Length ? parts[next++] : "";
        bool Number(out int value) => int.TryParse(Part(), CultureInfo.InvariantCulture, out value);

        if (!Number(out int caster)) return;
        casterIndex = caster;
        if (!bool.TryParse(Part(), out bool fromDeck)) return;
        isFromDeck = fromDeck;
        if (!Number(out int index)) return;
        controlIndex = index;
        targetSlot = MapSlotCoordinate.FromRecordString(Part());
        if (!Number(out int target)) return;
        targetPlayerIndex = target;
        if (!Number(out int first)) return;
        otherParam1 = first;
        if (!Number(out int second)) return;
        otherParam2 = second;
        foreach (var piece in Part().Split(',', StringSplitOptions.RemoveEmptyEntries))
        {
            if (!double.TryParse(piece, CultureInfo.InvariantCulture, out double value)) return;
            randomValues.Add(value);
        }
        if (bool.TryParse(Part(), out bool byBless)) isCastByBless = byBless;
    }

    public override string ToString() =>
        $"[ [UsingCardInput] ] Caster={casterIndex},isFromDeck={isFromDeck} ,CardIndex={controlIndex}, Slot=({targetSlot.x}, {targetSlot.y}), " +
        $"targetPlayerIndex={targetPlayerIndex}, params={otherParam1},{otherParam2}, random={string.Concat(randomValues.Select(static value => value + ","))}";
}
