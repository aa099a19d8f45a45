/*
 * Shows one place of the bracket and reports clicks on it through a delegate. Entrants are drawn
 * by SetPlayer alone. SetMatch lights the line to the winning side, passes the winner or null to
 * SetPlayer, and then corrects caption and box for what SetPlayer can't know. setButtonImage
 * records the state in currentImageType, from which the shining is decided at the end.
 */
using System.Numerics;
using Engine;
using static ZarnGame.Client.EKnockoutImageType;
using static ZarnGame.Client.KnockoutUI;

namespace ZarnGame.Client;

/// <summary>A node of the bracket: an entrant at tier 0, above that a match or its winner, with the lines down to the two nodes that feed it.</summary>
[NeedsRect]
public class KO_SingleScheduleObject : Component
{
    public int tier;

    /// <summary>The entrant's position, or the match's game index.</summary>
    public int battleIndex;

    public Image? imgLeftLine;
    public Image? imgRightLine;
    public Sprite? sprLineInactive;
    public Sprite? sprLineActive;

    /// <summary>
    /// Shared by all nodes of the bracket and handed over in its InitOnce. While it is null, the
    /// box keeps the picture it has.
    /// </summary>
    [NotCopied] public KO_SingleImageData? imageDisplayData;
    [NotCopied] public Action<KO_SingleScheduleObject>? OnClickDelgate;

    [Part] protected Image imgPlayer = null!;
    [Part] private Text txtPlayer = null!;
    [Part] private SceneObject areaPortrait = null!;
    [Part] private Image imgPortrait = null!;

    /// <summary>Stands in for the portrait while the node has no player.</summary>
    [Part] private Image imgSign = null!;

    /// <summary>
    /// Created when the node first has to shine, then switched on and off.
    /// </summary>
    [NotCopied] private SceneObject? objShining;

    [field: NotCopied]
    public EKnockoutImageType currentImageType { get; private set; }

    /// <summary>The picture of a match that is still to come.</summary>
    protected virtual string WaitingSign => "Hourglass";

    public Vector3 GetItemPosition() => GetPlayerRectTransform().Position;

    public virtual RectTransform GetPlayerRectTransform() => imgPlayer.Object.Rect;

    public virtual void SetPlayerAsLastSibling() => imgPlayer.Transform.SetAsLastSibling();

    public virtual void SetPlayer(KnockoutParticipateDBEntity? participant, bool closeShining)
    {
        if (closeShining) SetShining(false);
        var player = participant is { isSlotEmpty: false } ? participant.smallData?.tinyData : null;
        areaPortrait.Active = player is not null;
        imgSign.Object.Active = player is null;
        txtPlayer.Content = player is null ? TextOf("EmptyPlayer") : Text.Escape(player.playerName);
        imgPortrait.ShowPortrait(player?.portraitID ?? -1);
        // A known player whose finalRank is -1 or 1 gets the alive box; any other rank, such as 2,
        // gets the loser's. The participant can't be null here, since the player was read from it.
        setButtonImage(player is null ? EmptyPlayer : participant!.finalRank is -1 or 1 ? AlivePlayer : LosePlayer);
    }

    public virtual void SetMatch(KnockoutFightDBEntity fight, KnockoutFightDBEntity? parent, KnockoutForClientData data)
    {
        var winner = fight.GetWinnerKey();
        setLineDisplay(fight.status switch
        {
            EKnockoutGameStatus.LeftWin => EHighLightType.Left,
            EKnockoutGameStatus.RightWin => EHighLightType.Right,
            _ => EHighLightType.None,
        });
        // The shining is left alone here because the last step settles it once the final look is
        // known.
        SetPlayer(winner is null ? null : data.GetParticipateDataByKey(winner), closeShining: false);
        if (winner is null)
        {
            (txtPlayer.Content, var look) = LookOf(fight, data);
            // Has to follow SetPlayer, which has just written the caption and box of an empty
            // place.
            setButtonImage(look);
        }
        else if (parent is { status: > 0 } && parent.GetWinnerKey() != winner) setButtonImage(LosePlayer);
        // Depends on the look chosen above, so it must stay the last step.
        SetShining(currentImageType == IsFighting);
    }

    public void SetShining(bool isOn)
    {
        // Hanging under the box, the effect moves and hides with it. A node that never shines
        // creates none.
        if (isOn && objShining == null) objShining = SceneObject.Instantiate(StaticDataGetter.LoadUI("KO_SingleMatch_ShineEffect"), imgPlayer.Transform);
        if (objShining != null) objShining.Active = isOn;
    }

    public void setButtonImage(EKnockoutImageType type)
    {
        currentImageType = type;
        if (imageDisplayData is not null) imgPlayer.Sprite = imageDisplayData.GetSprite(type);
        imgPortrait.Material = CardLooks.Tone(type == LosePlayer);
        // Set even while a portrait covers for it, as SetPlayer alone decides which of the two is
        // visible.
        imgSign.Sprite = StaticDataGetter.LoadUIKnockout(type switch
        {
            IsFighting => "Swords",
            EmptyPlayer or DecideButNoPlayer => "Nobody",
            _ => WaitingSign,
        });
    }

    public void setLineDisplay(EHighLightType lit)
    {
        // A node that lacks either line, as one without feeding matches may, has nothing to light.
        if (imgLeftLine == null || imgRightLine == null) return;
        imgLeftLine.Sprite = lit == EHighLightType.Left ? sprLineActive : sprLineInactive;
        imgRightLine.Sprite = lit == EHighLightType.Right ? sprLineActive : sprLineInactive;
        (lit == EHighLightType.Left ? imgLeftLine : imgRightLine).Transform.SetAsLastSibling();
        // The line raised just before would otherwise be drawn over the player's box.
        SetPlayerAsLastSibling();
    }

    public void OnClick() => OnClickDelgate?.Invoke(this);

    /// <summary>Caption and box of a match without a winner.</summary>
    private static (string Caption, EKnockoutImageType Look) LookOf(KnockoutFightDBEntity fight, KnockoutForClientData data)
    {
        // Results without a winner come first, then a running battle, and only then the clock. A
        // tie is thus never shown as waiting, and a battle that is still running keeps its caption
        // even when its period is over.
        if (fight.status is EKnockoutGameStatus.Tie or EKnockoutGameStatus.NoPlayerFight) return (TextOf("EmptyPlayer"), DecideButNoPlayer);
        if (fight.battleStatus == EKnockoutBattleStatus.IsFighting) return (TextOf("Fighting"), IsFighting);

        var window = data.GetFightStatus(fight.tier, Now);
        if (fight.status == EKnockoutGameStatus.CannotPerform || window == EKnockoutFightStatus.BeforeThePeriod)
            return ($"{data.GetTierExcel(fight.tier)!.GetTitle()}\n<size=20>{DateText(data.GetFightTime(fight.tier).Start)}</size>", NotDecided);
        // A match that can be queued for shares the look of a running one, so it shines too. What
        // is left gets the caption for a period that has passed.
        return window == EKnockoutFightStatus.QueueAble && fight.battleStatus == EKnockoutBattleStatus.None
            ? (TextOf("QueueAble"), IsFighting)
            : (TextOf("AfterThePeriod"), AlivePlayer);
    }
}

public enum EHighLightType
{
    None = 0,
    Left = 1,
    Right = 2,
}
