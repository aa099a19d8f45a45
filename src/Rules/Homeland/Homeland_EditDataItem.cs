/*
 * Carries one group of placements together with the mode, add, delete or change, that
 * ChangePlayerNowUseDecoGOP applies to them in list order.
 */
using ProtoBuf;

namespace ZarnGame;

/// <summary>One edit of the decorations placed in a layout.</summary>
[ProtoContract]
public class Homeland_EditDataItem
{
    [ProtoMember(10)] public EHomelandEditMode editMode { get; set; }
    [ProtoMember(20)] public List<PlayerUsingDecoDBEntity> newDecoCombination { get; set; } = [];
    /// <summary>
    /// Read from the first item of a visit; later items' values have no effect.
    /// </summary>
    [ProtoMember(30)] public int decoDeckIndex { get; set; }

    /// <summary>
    /// Leaves decoDeckIndex as it is, so the caller sets that separately.
    /// </summary>
    public void AddOneOp(IEnumerable<PlayerUsingDecoDBEntity> decorations, EHomelandEditMode mode)
    {
        newDecoCombination = [.. decorations];
        editMode = mode;
    }
}

public enum EHomelandEditMode
{
    Add = 0,
    Delete = 1,
    Change = 2,
}
