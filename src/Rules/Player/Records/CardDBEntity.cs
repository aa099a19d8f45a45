/*
 * Holds one card of a player's collection with its level and pieces, and looks up its table rows
 * by CardID and CardLevel whenever they are asked for. Nothing of a row is kept here, so a change
 * of level shows at once in the level-up queries and the description.
 */
using ProtoBuf;

namespace Morvia.Game.EntityData;

/// <summary>A card that a player owns.</summary>
[ProtoContract]
public partial class CardDBEntity
{
    [ProtoMember(10)] public int Key { get; set; }
    [ProtoMember(20)] public string PlayerKey { get; set; } = "";
    [ProtoMember(25)] public int CardID { get; set; }
    [ProtoMember(30)] public int CardLevel { get; set; }
    [ProtoMember(40)] public int CardPiece { get; set; }
    /// <summary>The player hasn't looked at it yet.</summary>
    [ProtoMember(50)] public bool IsNew { get; set; }
    /// <summary>
    /// The hint appears only while this is below CardLevel: with 3 stored, a card of level 3 stays
    /// quiet until it reaches level 4.
    /// </summary>
    [ProtoMember(51)] public int lastLvSeenCanLevelUpHint { get; set; }
    [ProtoMember(60)] public float RecentUseWeight { get; set; }
    [ProtoMember(70)] public DateTime UnlockTime { get; set; }
    [ProtoMember(90)] public int TotalUseTime { get; set; }

    public BaseCardExcelEntity? cardExcel => BaseCardExcelManager.Instance.GetDataByID(CardID);

    public CardLevelExcelEntity? levelExcel => CardLevelExcelManager.Instance.GetDataBy_CardID_Level(CardID, CardLevel);

    /// <summary>
    /// Both the card's row and the row of its level must exist, else the error text is returned.
    /// </summary>
    public string GetDescNew(bool isComplicated) =>
        cardExcel is { } card && HasLevel(card)
            ? card.GetDesc(inBattle: false, isComplicated, CardLevel, player: null, damageRatio: 1, effectRatio: 1, keepLinks: true)
            : "[ERROR]";

    public CardDBEntity Clone() => (CardDBEntity)MemberwiseClone();

    /// <summary>Characters have levels of their own.</summary>
    private bool HasLevel(BaseCardExcelEntity card) =>
        card.cardType == ECardType.Character ? CharCardLevelExcelManager.Instance.GetDataByIdLevel(CardID, CardLevel) != null : levelExcel != null;
}
