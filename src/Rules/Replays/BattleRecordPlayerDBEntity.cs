/*
 * Stores one seat of a battle: who sat there, what they brought in and how it ended for them. The
 * cards are kept apart, as BattleRecordCardDBEntity rows. Protobuf carries the properties under
 * their tag numbers, while AbsorbPartialData copies them one by one, so a new property needs both
 * a tag and a line there.
 */
using ProtoBuf;

namespace Morvia.Game.EntityData;

/// <summary>A seat of a stored battle.</summary>
[ProtoContract]
public class BattleRecordPlayerDBEntity
{
    [ProtoMember(10)] public int key { get; set; }
    /// <summary>
    /// Names the battle, so the seats of one battle share it, while key belongs to the seat.
    /// </summary>
    [ProtoMember(20)] public int recordKey { get; set; }
    /// <summary>The player's key, or the id of the computer's personality.</summary>
    [ProtoMember(30)] public string playerAccountId { get; set; } = "";
    [ProtoMember(35)] public string playerName { get; set; } = "";
    [ProtoMember(36)] public string unionName { get; set; } = "";
    [ProtoMember(37)] public int portraitID { get; set; }
    /// <summary>
    /// Tells how to read playerAccountId: as a personality's id if true, as a player's key if
    /// false.
    /// </summary>
    [ProtoMember(38)] public bool isAI { get; set; }
    [ProtoMember(40)] public int index { get; set; }
    [ProtoMember(50)] public int level { get; set; }
    /// <summary>The team.</summary>
    [ProtoMember(60)] public int race { get; set; }
    [ProtoMember(70)] public int ELO { get; set; }
    [ProtoMember(75)] public int afterELO { get; set; }
    [ProtoMember(78)] public int highestELO { get; set; }
    /// <summary>
    /// BattleRecordCardDBEntity.MakeDeck wants this id as an argument of its own, because it skips
    /// the rows that aren't of type Deck.
    /// </summary>
    [ProtoMember(80)] public int characterCardId { get; set; }
    [ProtoMember(90)] public int totalDamageTaken { get; set; }
    [ProtoMember(100)] public int totalDamageDealed { get; set; }
    [ProtoMember(110)] public int totalPointsSpent { get; set; }
    [ProtoMember(120)] public int totalCardsUsed { get; set; }
    [ProtoMember(130)] public bool isWin { get; set; }
    [ProtoMember(140)] public int totalUsedSeconds { get; set; }
    [ProtoMember(150)] public float finalLife { get; set; }
    [ProtoMember(160)] public float maxLife { get; set; }
    /// <summary>In percent.</summary>
    [ProtoMember(170)] public int lifeRatio { get; set; }
    [ProtoMember(180)] public int forceLife { get; set; }
    [ProtoMember(200)] public int cardGrothLv { get; set; }
    [ProtoMember(201)] public int charCardGrothLv { get; set; }

    // Scripted fights set the first two freely, so playback can't assume the usual values.
    [ProtoMember(210)] public int startingMana { get; set; }
    /// <summary>
    /// Reads as false if the stored data lacks this tag, just as startingMana then reads as 0.
    /// </summary>
    [ProtoMember(211)] public bool canUseActiveSkill { get; set; }
    [ProtoMember(212)] public string charModelID { get; set; } = "";
    [ProtoMember(213)] public string bringDiceID { get; set; } = "";

    /// <summary>Empty in older records.</summary>
    [ProtoMember(214)] public Dictionary<EWonderType, string> wonderSkins { get; set; } = [];

    /// <summary>Copies everything but the keys and the account id.</summary>
    public void AbsorbPartialData(BattleRecordPlayerDBEntity other)
    {
        // The target keeps its key, recordKey and playerAccountId, so it remains the same seat of
        // the same battle with new contents. A null argument throws here, before anything has
        // changed.
        playerName = other.playerName;
        unionName = other.unionName;
        portraitID = other.portraitID;
        // Copied although playerAccountId isn't, so the target's account id must already be of the
        // kind that this flag announces.
        isAI = other.isAI;
        index = other.index;
        level = other.level;
        race = other.race;
        ELO = other.ELO;
        afterELO = other.afterELO;
        highestELO = other.highestELO;
        characterCardId = other.characterCardId;
        totalDamageTaken = other.totalDamageTaken;
        totalDamageDealed = other.totalDamageDealed;
        totalPointsSpent = other.totalPointsSpent;
        totalCardsUsed = other.totalCardsUsed;
        isWin = other.isWin;
        totalUsedSeconds = other.totalUsedSeconds;
        finalLife = other.finalLife;
        maxLife = other.maxLife;
        lifeRatio = other.lifeRatio;
        forceLife = other.forceLife;
        cardGrothLv = other.cardGrothLv;
        charCardGrothLv = other.charCardGrothLv;
        startingMana = other.startingMana;
        canUseActiveSkill = other.canUseActiveSkill;
        charModelID = other.charModelID;
        bringDiceID = other.bringDiceID;
        // Copies the reference and not the entries: both objects then share one dictionary, and a
        // skin added through one shows up in the other. Assign a new dictionary to change only one
        // of them.
        wonderSkins = other.wonderSkins;
    }
}
