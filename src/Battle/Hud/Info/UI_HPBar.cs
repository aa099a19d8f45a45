using System.Numerics;
using Engine;
using SkiaSharp;

namespace ZarnGame.Battle;

/// <summary>A player's life bar above their token.</summary>
[NeedsRect]
public partial class UI_HPBar : Component
{
    private const float HeartWidth = 26;
    private const float TurnPlateHeight = 62;

    /// <summary>How far from the middle of the screen a bar begins to duck under the turn plate.</summary>
    private const float TurnPlateReach = 290;

    [Part] public Text nameText = null!;
    [Part] public LocalizationWithParam lvText = null!;

    /// <summary>The present life.</summary>
    [Part] public Image hpBar = null!;

    /// <summary>Follows later: between both lies what was lost.</summary>
    [Part] public Image underHpBar = null!;
    [Part] public Image hpPanel = null!;

    /// <summary>The marks on the bar.</summary>
    [Part] public Image barCodeImage = null!;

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

    /// <summary>Shown on the bar of a team-mate.</summary>
    public SceneObject? allyMark;

    [NotCopied] private PlayerBase? owner;
    [NotCopied] private Transform? anchorPoint;
    [NotCopied] private float maxSizeDelta;
    [NotCopied] private bool isInit;
    [NotCopied] private bool isEnabled;
    [NotCopied] private bool isSelf = true;

    /// <summary>Where the bar belongs, in its parent's units; <c>null</c> while it follows nothing.</summary>
    [field: NotCopied] public Vector2? Home { get; private set; }

    /// <summary>How far the bar stands to the right of <see cref="Home"/> to make room for others.</summary>
    [field: NotCopied] public float Aside { get; set; }

    /// <summary>With its name and its heart.</summary>
    public float Width => Math.Max(Object.Rect.Width + HeartWidth, Math.Min(nameText.PreferredWidth, nameText.Rect.Width));

    /// <summary>What it covers, from the middle of the screen with y upwards; <c>null</c> while it follows nothing.</summary>
    public SKRect? Area => Home is { } home ? SKRect.Create(home.X + Aside - (Width / 2), home.Y, Width, Object.Rect.Height) : null;

    /// <param name="isSelf">The player is on this client's side.</param>
    /// <param name="hasSides">False if whoever watches is on nobody's side.</param>
    public virtual void InitHPBar(PlayerBase player, Transform anchorPoint, bool isSelf, int totalPlayer, bool hasSides = true)
    {
        gotAttackWhiteBar.Object.Active = false;
        this.isSelf = isSelf;
        Attach(player, anchorPoint);
        if (!isInit) maxSizeDelta = hpBar.Rect.Width;
        isInit = true;
        hpBar.Rect.Width = underHpBar.Rect.Width = maxSizeDelta;

        gotAttackWhiteBar.Color = shiningOriginColor = TakeLook(player.playerIndex, totalPlayer, hasSides);
        lvText.Init($"{player.characterCard.cardLevel}");

        maxHealthOfPlayer = player.info.maxLife;
        targetHealth = currentHealth = player.currentLife;
        ShowDanger();
        SetBarCode();
        nowState = BarState.Idle;
        hpBar.Rect.Width = WidthOf(targetHealth);
        ShowLife();
    }

    public void SetEnable(bool isEnabled) => container.Active = this.isEnabled = isEnabled;

    protected override void OnFrame()
    {
        Shine();
        ChangeLife();
    }

    /// <summary>After the token and the camera have moved.</summary>
    protected override void OnLateFrame()
    {
        Home = null;
        // A player who is carried off or dies takes the bar along.
        var isThere = isEnabled && owner is not { status: EPlayerStatus.Death } && !DisplayerHandler.Instance.hidesLifeBars
            && anchorPoint != null && anchorPoint.Object.ActiveInHierarchy;
        if (container.Active != isThere) container.Active = isThere;
        if (!isThere || !StagePlaces.TryGetOnCanvas(anchorPoint!.Position, out var place)) return;

        // Keeps the bar of a tall figure at the upper edge on the screen, and below the turn plate.
        var local = Transform.Parent!.InverseTransformPoint(place);
        var plate = TurnPlateHeight * Math.Clamp((TurnPlateReach - Math.Abs(local.X)) / TurnPlateHeight, 0, 1);
        local.Y = Math.Min(local.Y, (OverlapUIManager.Instance.myCanvas.Rect.Height / 2) - Object.Rect.Height - plate);
        Home = new(local.X, local.Y);
        local.X += Aside;
        if (Vector3.DistanceSquared(local, Transform.LocalPosition) > 0.01f) Transform.LocalPosition = local;
    }

    /// <summary>Shows the player's name and follows the anchor from now on.</summary>
    protected void Attach(PlayerBase player, Transform anchorPoint)
    {
        owner = player;
        this.anchorPoint = anchorPoint;
        nameText.Content = Text.Escape(player.info.playerAccountName);
    }

    /// <summary>As on the player's block, the bar has the side's colour. Where more than two play, the heart has the seat's.</summary>
    /// <returns>The colour of the flash.</returns>
    private SKColor TakeLook(int playerIndex, int totalPlayer, bool hasSides)
    {
        var look = playerIndex % frameMultiPlayer.Count;
        hpPanel.Sprite = totalPlayer > 2 ? frameMultiPlayer[look] : isSelf ? selfFrame : enemyFrame;
        if (hasSides)
        {
            hpBar.Sprite = isSelf ? selfBlood : enemyBlood;
            return isSelf ? BattleDisplayUtilities.BATTLE_ALLY_HP_BAR : BattleDisplayUtilities.BATTLE_RIVAL_HP_BAR;
        }

        hpBar.Sprite = bloodMultiPlayer[look];
        var flashes = BattleDisplayUtilities.BATTLE_FLASH_COLOR_LIST;
        return flashes[playerIndex % flashes.Count];
    }
}
