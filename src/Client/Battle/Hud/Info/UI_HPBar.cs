/*
 * Sets up a player's life bar and keeps it over his token. InitHPBar stores the anchor, the look
 * and the starting life, and can be called again for another player. From then on OnFrame places
 * the bar, then lets Shine and ChangeLife work on the flash and the life. Follow moves nothing
 * until SetEnable has switched the bar on.
 */
using System.Numerics;
using Engine;
using SkiaSharp;

namespace ZarnGame;

/// <summary>A player's life over the head of his token.</summary>
[NeedsRect]
public partial class UI_HPBar : Component
{
    [Part] public Text nameText = null!;
    [Part] public LocalizationWithParam lvText = null!;

    /// <summary>The present life.</summary>
    [Part] public Image hpBar = null!;

    /// <summary>Follows later: between both lies what was lost.</summary>
    [Part] public Image underHpBar = null!;
    [Part] public Image hpPanel = null!;

    /// <summary>The marks on the bar.</summary>
    [Part] public Image barCodeImage = null!;

    /// <summary>The life that the lower bar shows.</summary>
    [Part] public Text lifeText = null!;

    /// <summary>Flashes over the old life.</summary>
    [Part] public Image gotAttackWhiteBar = null!;
    [Part] public SceneObject container = null!;
    [Part] public SceneObject indangerFrame = null!;
    [Part] public Sprite selfFrame = null!;
    [Part] public Sprite enemyFrame = null!;
    [Part] public Sprite selfBlood = null!;
    [Part] public Sprite enemyBlood = null!;

    /// <summary>By player index, where more than two play.</summary>
    [Part] public List<Sprite> frameMultiPlayer = [];
    [Part] public List<Sprite> bloodMultiPlayer = [];

    [NotCopied] private Transform? anchorPoint;
    [NotCopied] private Camera? cam;
    [NotCopied] private float maxSizeDelta;
    [NotCopied] private bool isInit;
    [NotCopied] private bool isEnabled;
    [NotCopied] private bool isSelf = true;
    [NotCopied] private Vector3 lastWorldPosition;
    [NotCopied] private Vector3 lastWorldCameraPosition;
    [NotCopied] private float lastWorldCameraOrtho;

    /// <param name="isSelf">The player is on this client's side.</param>
    public virtual void InitHPBar(PlayerBase player, Transform anchorPoint, bool isSelf, int totalPlayer)
    {
        gotAttackWhiteBar.Object.Active = false;
        this.isSelf = isSelf;
        // The remembered view is cleared along with the anchor, so that Follow doesn't take a new
        // token for one that hasn't moved.
        this.anchorPoint = anchorPoint;
        (lastWorldPosition, lastWorldCameraPosition, lastWorldCameraOrtho) = (Vector3.Zero, Vector3.Zero, 0);
        // Measured at the first call alone, while the bar still has its full width. Later it may
        // have been narrowed: a bar of 200 that stands at 100 would make 100 the new full width.
        if (!isInit) maxSizeDelta = hpBar.Rect.Width;
        isInit = true;
        hpBar.Rect.Width = underHpBar.Rect.Width = maxSizeDelta;

        var (name, flash) = TakeLook(player.playerIndex, totalPlayer);
        gotAttackWhiteBar.Color = shiningOriginColor = flash;
        nameText.Content = Text.Escape(player.info.playerAccountName);
        nameText.Color = name;
        lvText.Init($"{player.characterCard.cardLevel}");
        if (lvText.GetComponent<Text>() is { } level) level.Color = name;

        maxHealthOfPlayer = player.info.maxLife;
        // Both start at the present life, so there is no difference between them to catch up with.
        targetHealth = currentHealth = player.currentLife;
        ShowDanger();
        cam = ClientBattleControllerBase.Instance?.battleCamera;
        SetBarCode();
        nowState = BarState.Idle;
        hpBar.Rect.Width = WidthOf(targetHealth);
        ShowLife();
    }

    /// <summary>
    /// The flag is stored besides hiding the container, because Follow asks for it; Shine and
    /// ChangeLife are called by OnFrame without regard to it.
    /// </summary>
    public void SetEnable(bool isEnabled) => container.Active = this.isEnabled = isEnabled;

    protected override void OnFrame()
    {
        Follow();
        Shine();
        ChangeLife();
    }

    /// <summary>Sides have their colours; where more than two play, each player has one.</summary>
    private (SKColor Name, SKColor Flash) TakeLook(int playerIndex, int totalPlayer)
    {
        // One or two players are told apart by side, from three on by index.
        if (totalPlayer < 3)
        {
            hpPanel.Sprite = isSelf ? selfFrame : enemyFrame;
            hpBar.Sprite = isSelf ? selfBlood : enemyBlood;
            return isSelf
                ? (BattleDisplayUtilities.BATTLE_ALLY_HP_NAME, BattleDisplayUtilities.BATTLE_ALLY_HP_BAR)
                : (BattleDisplayUtilities.BATTLE_RIVAL_HP_NAME, BattleDisplayUtilities.BATTLE_RIVAL_HP_BAR);
        }
        // The index wraps round the frames: with 4 of them, player 5 gets look 1. The list of
        // frames must not be empty, and bloodMultiPlayer needs at least as many entries, as it is
        // read with the same index.
        var look = playerIndex % frameMultiPlayer.Count;
        (hpPanel.Sprite, hpBar.Sprite) = (frameMultiPlayer[look], bloodMultiPlayer[look]);
        var (names, flashes) = (BattleDisplayUtilities.BATTLE_INFO_COLOR_LIST, BattleDisplayUtilities.BATTLE_FLASH_COLOR_LIST);
        // Each list wraps by its own length, so names and flashes needn't be as many as the
        // frames.
        return (names[playerIndex % names.Count], flashes[playerIndex % flashes.Count]);
    }

    private void Follow()
    {
        // Here cam only has to exist; the view that is compared is that of the main camera.
        if (anchorPoint == null || cam == null || !isEnabled || Camera.Main is not { } stage) return;
        var now = (anchorPoint.Position, stage.Transform.Position, stage.OrthographicSize);
        // Token, camera position and zoom all count, as each can shift the place on the canvas.
        // The new view is stored before the projection, so after a failed one the next try comes
        // when one of them changes.
        if (now == (lastWorldPosition, lastWorldCameraPosition, lastWorldCameraOrtho)) return;
        (lastWorldPosition, lastWorldCameraPosition, lastWorldCameraOrtho) = now;
        if (!StagePlaces.TryGetOnCanvas(anchorPoint.Position, out var place)) return;
        Transform.Position = place;
        // A tall figure at the upper edge keeps his bar, too.
        var highest = (OverlapUIManager.Instance.myCanvas.Rect.Height / 2) - Object.Rect.Height;
        // Checked after Position is set, since the local height follows from it. On a canvas 1080
        // high, a bar of 40 goes no higher than 1080 / 2 - 40 = 500.
        if (Transform.LocalPosition.Y > highest) Transform.LocalPosition = Transform.LocalPosition with { Y = highest };
    }
}
