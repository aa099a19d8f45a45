/*
 * Fills one plate of the standings and plays its steps when the popup asks. SetData puts in all
 * that stays fixed: rank, name, portrait, rating and reward. The popup then triggers a clip, the
 * clip reports its end through OnAnimationOver, and HasFinished lets the popup wait for that. The
 * gold number is worked out anew in OnLateFrame from goldRatio, so it runs down as the animation
 * moves that value.
 */
using System.Numerics;
using Engine;

namespace ZarnGame.Client;

/// <summary>One player's plate in <see cref="MultiPlayerBattleResultPopup"/>.</summary>
[NeedsRect]
public class MultiPlayerBattleResultPopup_Player : Component
{
    public const string ANIMATION_ENTER = "enter";
    public const string ANIMATION_SHOW_MONEY = "show_money";
    public const string ANIMATION_SHOW_RANK = "show_rank";
    public const string ANIMATION_SHOW_REWARD_NO_BANKRUPT = "show_rank_NoBankrupt";
    public const string ANIMATION_SHOW_REWARD = "show_reward";

    /// <summary>The size of the leaderboard whose rank icons are borrowed.</summary>
    private const int FakeBoardSize = 100;

    [Part] public Transform objContainer = null!;
    [Part] public Image imgBG = null!;
    [Part] public Image imgRank = null!;
    [Part] public Text txtRank = null!;
    [Part] public Image imgCharFrame = null!;
    [Part] public Image imgCharIcon = null!;
    [Part] public Text txtName = null!;
    [Part] public Text txtGold = null!;
    [Part] public NotFilledImgProgressBarPanel eloBar = null!;
    [Part] public UI_ScrollingNumber eloChange = null!;
    [Part] public SceneObject areaChange = null!;
    [Part] public SceneObject imgBankrupt = null!;
    [Part] public SceneObject areaReward = null!;
    [Part] public Text txtRewardValue = null!;
    [Part] public Sprite sprYourBG = null!;
    [Part] public Sprite sprNormalBG = null!;
    public SceneObject? SelfChampionArea;
    public Vector2 yourScale = new(1.05f);

    /// <summary>Driven by the animation: 0 shows the full life, 1 what is left of it.</summary>
    public float goldRatio;

    [NotCopied] private int life;
    [NotCopied] private int fullLife;
    /// <summary>
    /// The last step that reported its end; empty from the trigger until then.
    /// </summary>
    [NotCopied] private string prevDoneAnimationName = "";

    [field: NotCopied]
    public int Rank { get; private set; }

    public void SetData(PlayerBase player, PlayerELOChange change)
    {
        life = player.currentLife;
        fullLife = player.info.maxLife;
        Rank = change.rank;
        var board = GameDefinitions.Instance.MULTI_FAKE_LEADERBOARD_FOR_UI;
        // A rank below 1 means no place yet. It borrows the icon of the last place, 100, and shows
        // a dash as its number.
        var range = LeaderboardRangeExcelManager.Instance.GetExcelByRank(board, Rank < 1 ? FakeBoardSize : Rank, FakeBoardSize);
        imgRank.Sprite = StaticDataGetter.LoadLeaderboardRankIconSprte(range?.PopupIconName ?? "");
        txtRank.Content = Rank < 1 ? "-" : $"{Rank}";
        CardLooks.Show(SelfChampionArea, Rank == 1);
        txtName.Content = Text.Escape(player.info.playerAccountName);
        imgCharFrame.Sprite = StaticDataGetter.LoadBattleUISprite($"BattlePlayerFrame_{player.playerIndex}");
        imgCharIcon.Sprite = PlayerPortraits.Of(player);
        imgBankrupt.Active = life < 1;

        RatingBar rating = new(eloBar, EArenaType.FFA);
        rating.Show(change.originElo, change.afterElo);
        areaChange.Active = change.eloChange != 0;
        // The number carries no sign; the format adds it. A change of -18 gives 18 in "(-{0})", so
        // "(-18)", and 0 gives a blank.
        eloChange.SetNumberForce(Math.Abs(change.eloChange), numFormat: RatingBar.ChangeFormat(change.eloChange));
        eloChange.GetComponent<Text>()!.Color = RatingBar.ChangeColor(change.eloChange);

        var isSelf = player.info.playerAccountId == Player.playerDBEntity?.PlayerKey;
        // Only the local player's own plate names a reward, and only with a real place. The arena
        // level is that of the rating after the battle, so a promotion already counts.
        var reward = isSelf && Rank > 0 ? FFAArenaRewardExcelManager.Instance.GetDataByLvRank(rating.LevelOf(change.afterElo), Rank) : null;
        areaReward.Active = reward is not null;
        txtRewardValue.Content = Counts.Times(reward?.ticketQuantity ?? 0);
        // The local player's plate stands out by its scale, 1.05 unless set otherwise, and its own
        // background.
        objContainer.LocalScale = isSelf ? new(yourScale, 1) : Vector3.One;
        imgBG.Sprite = isSelf ? sprYourBG : sprNormalBG;
    }

    public void PlayAnimation(string trigger)
    {
        // Cleared before the trigger, or HasFinished could be true from an earlier run of the same
        // step.
        prevDoneAnimationName = "";
        GetComponent<Animator>()!.SetTrigger(trigger);
    }

    public void PlayRankAnimation() =>
        PlayAnimation(Rank != 1 && life != 0 ? ANIMATION_SHOW_REWARD_NO_BANKRUPT : ANIMATION_SHOW_RANK);

    public bool HasFinished(string animation) => prevDoneAnimationName == animation;

    /// <summary>Clip event at the end of each step.</summary>
    public void OnAnimationOver(string animation) => prevDoneAnimationName = animation;

    /// <summary>
    /// Runs from the full life to what is left: with 2000 full and 500 left, a ratio of 0 shows
    /// 2000, 0.5 shows 1250 and 1 shows 500. Fractions are rounded down.
    /// </summary>
    protected override void OnLateFrame() => txtGold.Content = $"{(int)MathF.Floor(goldRatio * (life - fullLife) + fullLife)}";
}
