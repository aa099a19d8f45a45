using ProtoBuf;

namespace ZarnGame;

/// <summary>Buys a layout or changes one; <see cref="strParam"/> is the new name or the background's id.</summary>
[ProtoContract]
public class Homeland_EditDeck
{
    [ProtoMember(10)] public EHomelandEditDeckMode editMode { get; set; }
    [ProtoMember(20)] public int deckIndex { get; set; }
    [ProtoMember(30)] public string strParam { get; set; } = "";

    public void AddOneOp(EHomelandEditDeckMode mode, int index, string text)
    {
        editMode = mode;
        deckIndex = index;
        strParam = text;
    }
}

public enum EHomelandEditDeckMode
{
    Buy = 0,
    ChangeName = 1,
    ChangeBackground = 2,
}
