/*
 * Records one card upgrade: who raised which card, to what level and at what cost. The constructor
 * takes the card's details from the entity and stamps the current time.
 */
using ProtoBuf;

namespace Morvia.Game.EntityData;

/// <summary>A card was raised.</summary>
[ProtoContract]
public class CardLvUpLogDBEntity
{
    public int key { get; set; }
    public int requestKey { get; set; }
    public string playerKey { get; set; } = "";
    public int cardId { get; set; }
    public string cardRarity { get; set; } = "";
    public int toLevel { get; set; }
    /// <summary>
    /// The constructor sets none of the three costs, so they stay 0 until the caller fills them in.
    /// </summary>
    public int spentFrag { get; set; }
    public int SpentMoney { get; set; }
    public DateTime execTime { get; set; }
    public int spentSoul { get; set; }

    public CardLvUpLogDBEntity() { }

    /// <param name="card">As it is now.</param>
    public CardLvUpLogDBEntity(CardDBEntity card, int requestKey)
    {
        this.requestKey = requestKey;
        playerKey = card.PlayerKey;
        cardId = card.CardID;
        toLevel = card.CardLevel;
        // A card without a table row is logged with the rarity None.
        cardRarity = (card.cardExcel?.rarityType ?? CardRarityType.None).ToString();
        execTime = TimeControl.GetNowTime();
    }
}
