/*
 * Holds one card of a deck by its id and slot index, and looks up its table row at each read.
 */
using ProtoBuf;

namespace Morvia.Game.EntityData;

[ProtoContract]
public class DeckCardDBEntity
{
    [ProtoMember(20)] public int index { get; set; }
    [ProtoMember(30)] public int CardId { get; set; }

    /// <summary><c>null</c> if the card has no table row.</summary>
    public BaseCardExcelEntity? excelData => BaseCardExcelManager.Instance.GetDataByID(CardId);

    /// <summary>
    /// The index stays, so the card keeps its slot.
    /// </summary>
    public void AbsorbModify(DeckCardDBEntity other) => CardId = other.CardId;

    public DeckCardDBEntity Clone() => (DeckCardDBEntity)MemberwiseClone();
}
