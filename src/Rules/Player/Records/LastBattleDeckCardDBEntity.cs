/*
 * Holds the id and slot index of one card from a past deck; built from a DeckCardDBEntity, it
 * copies both values and so doesn't follow later changes to that card.
 */
using ProtoBuf;

namespace Morvia.Game.EntityData;

/// <summary>A card of a <see cref="LastBattleDeckDBEntity"/>.</summary>
[ProtoContract]
public class LastBattleDeckCardDBEntity
{
    [ProtoMember(20)] public int index { get; set; }
    [ProtoMember(30)] public int CardId { get; set; }

    public LastBattleDeckCardDBEntity() { }

    public LastBattleDeckCardDBEntity(DeckCardDBEntity card) => (index, CardId) = (card.index, card.CardId);

    public BaseCardExcelEntity? excelData => BaseCardExcelManager.Instance.GetDataByID(CardId);

    public void AbsorbModify(LastBattleDeckCardDBEntity other) => CardId = other.CardId;
}
