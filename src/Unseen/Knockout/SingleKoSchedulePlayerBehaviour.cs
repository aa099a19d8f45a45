/*
 * Builds a bracket from nodes that know their feeders. Init walks from the final downwards,
 * numbers each node and hands it to the caller, who then fills it from its own match or from the
 * match it leads to. Both ways end in Show, which judges the status from the parent match before
 * it sets the name and portrait, because these depend on the status. Tier and index also decide
 * which match a click reports, so Init has to come first.
 */
using Engine;
using static ZarnGame.Unseen.EknockoutScheduleStatus;

namespace ZarnGame.Unseen;

/// <summary>A bracket node that is linked to its two feeders and numbers them itself. <see cref="KO_ScheduleObject"/> doesn't use it.</summary>
[NeedsRect]
public class SingleKoSchedulePlayerBehaviour : Component
{
    private const string DefaultPortrait = "VyxM01";

    public SingleKoSchedulePlayerBehaviour? left_player;
    public SingleKoSchedulePlayerBehaviour? right_player;
    public SceneObject? line_up;
    public SceneObject? line_down;
    public SceneObject? line_winup;
    public SceneObject? line_windown;

    [NotCopied] public SingleKoSchedulePlayerBehaviour? parent_player;
    [NotCopied] public int tier;
    [NotCopied] public int index;
    [NotCopied] public EknockoutScheduleStatus schedule_status;

    [Part] private Text playerNameText = null!;
    [Part] private Image playerBtn_img = null!;
    [Part] private Image portraitImage = null!;

    [NotCopied] private SmallPlayerData? playerData;
    [NotCopied] private Action<KnockoutFightDBEntity?>? clickfunc;
    [NotCopied] private KnockoutFightDBEntity? fightDBdata;
    [NotCopied] private bool IsInit;

    /// <summary>
    /// Looked up at each use, so the nodes follow the bracket that is held at that moment; without
    /// one they read an empty bracket.
    /// </summary>
    private static KnockoutForClientData Bracket => KnockoutUI.Held ?? new();

    public void Init(int tier, int index, Action<SingleKoSchedulePlayerBehaviour> register, SingleKoSchedulePlayerBehaviour? parent)
    {
        // A second call changes nothing: the node keeps its numbers and isn't registered again,
        // and its feeders aren't visited.
        if (IsInit) return;
        this.tier = tier;
        this.index = index;
        parent_player = parent;
        IsInit = true;
        register(this);
        // The feeders of index i are 2i and 2i + 1, one tier lower: index 1 in tier 3 gets 2 and 3
        // in tier 2.
        if (left_player != null) left_player.Init(tier - 1, 2 * index, register, this);
        if (right_player != null) right_player.Init(tier - 1, 2 * index + 1, register, this);
    }

    public EknockoutScheduleStatus JudgeScheduleStatus(KnockoutFightDBEntity? parent, bool isLeft)
    {
        // Without a parent match, only the node at the place of the bracket's highest match is the
        // champion.
        if (parent is null) return Bracket.getMaxFight() is { } final && (final.tier, final.gameIndex) == (tier, index) ? Champion : Normal;
        // The order counts: an empty or undecided side is reported first, then a match without a
        // fight, and only then the result. The losing side gets Normal, as does a side whose match
        // has no winner yet.
        return (isLeft ? parent.leftPlayerStatus : parent.rightPlayerStatus) switch
        {
            EKnockoutFightPlayerStatus.EmptyPlayer => NoPlayer,
            EKnockoutFightPlayerStatus.NotDetermined => NotDecided,
            _ when parent.status == EKnockoutGameStatus.NoPlayerFight => Abstain,
            _ => parent.status == (isLeft ? EKnockoutGameStatus.LeftWin : EKnockoutGameStatus.RightWin) ? Win : Normal,
        };
    }

    /// <summary>Shows an entrant, who is found in their first match.</summary>
    public void SetDataWithBasic(KnockoutFightDBEntity parent, Action<KnockoutFightDBEntity?> onClick) =>
        Show(IsLeftOf(parent) ? parent.leftPlayerKey : parent.rightPlayerKey, parent, onClick);

    /// <summary>Shows the winner of a match.</summary>
    public void SetDataBySelfFight(KnockoutFightDBEntity fight, KnockoutFightDBEntity? parent, Action<KnockoutFightDBEntity?> onClick)
    {
        // Kept for the click on the champion, who has no further match to report.
        fightDBdata = fight;
        Show(fight.GetWinnerKey(), parent, onClick);
        ChangeLine(fight.status);
    }

    public void SetPlayerData(SmallPlayerData? player)
    {
        playerData = player;
        playerNameText.Content = player?.tinyData?.playerName ?? "";
        // Reads the status, so ChangeScheduleStatus has to run first. Only a champion gets a
        // portrait, and a missing photo entry falls back to the default one.
        portraitImage.Object.Active = player is not null && schedule_status == Champion;
        if (!portraitImage.Object.Active) return;
        var photo = ProfilePhotoExcelManager.Instance.GetDataByID(player!.tinyData?.portraitID ?? -1);
        portraitImage.Sprite = StaticDataGetter.LoadUIPortraitSizeM(photo?.MImageFileName ?? DefaultPortrait);
    }

    public void ChangeScheduleStatus(EknockoutScheduleStatus status)
    {
        schedule_status = status;
        // Champion has no sprite of its own and takes the normal one; the portrait marks it
        // instead.
        playerBtn_img.Sprite = StaticDataGetter.LoadUIKnockout(status switch
        {
            Win => "win_sprite",
            NoPlayer => "noplayer_sprite",
            Abstain => "abstain_sprite",
            NotDecided => "notdecided_sprite",
            _ => "normal_sprite",
        });
    }

    public void ChangeLine(EKnockoutGameStatus status)
    {
        // If any of the four lines is missing, the others stay as they are.
        if (line_up == null || line_down == null || line_winup == null || line_windown == null) return;
        // Each side shows either its plain or its winning line. LeftWin swaps the upper pair and
        // leaves the lower one plain.
        line_up.Active = !(line_winup.Active = status == EKnockoutGameStatus.LeftWin);
        line_down.Active = !(line_windown.Active = status == EKnockoutGameStatus.RightWin);
    }

    public void OnClick_Player() => clickfunc?.Invoke(schedule_status == Champion ? fightDBdata : Bracket.GetParentFight(tier, index));

    public bool CheckIsMe() => playerData?.playerKey == KnockoutUI.OwnKey;

    /// <summary>
    /// A parent with gameIndex 1 is fed by 2 and 3, and 2 is the left one. A null parent gives
    /// false, which JudgeScheduleStatus then ignores.
    /// </summary>
    private bool IsLeftOf(KnockoutFightDBEntity? parent) => parent?.gameIndex * 2 == index;

    private void Show(string? playerKey, KnockoutFightDBEntity? parent, Action<KnockoutFightDBEntity?> onClick)
    {
        clickfunc = onClick;
        ChangeScheduleStatus(JudgeScheduleStatus(parent, IsLeftOf(parent)));
        SetPlayerData(Bracket.PlayerOf(playerKey));
    }
}

public enum EknockoutScheduleStatus
{
    NoPlayer = -4,
    Abstain = -3,
    Lose = -2,
    NotDecided = -1,
    Normal = 0,
    Win = 1,
    Champion = 2,
}
