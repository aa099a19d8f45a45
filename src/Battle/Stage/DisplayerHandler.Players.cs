/*
 * Fits each player's token with its displays and updates them during the battle. InitAllDisplay is
 * the way in: it reads the game's settings and the connection type and calls the Init methods that
 * apply. Bars and bubbles go through Keep, which holds one component per playerIndex in a
 * dictionary; later calls such as SetPlayerHPBar look there and do nothing if the player has none.
 * The arrow is a single object that moves from token to token. OnGameFinish hides displays, while
 * ForgetPlayers drops the references, so that the next Init makes new ones.
 */
using System.Numerics;
using Engine;
using SkiaSharp;

namespace ZarnGame.Battle;

/// <summary>The displays attached to a player's token: arrow, life bar and speech bubble.</summary>
public partial class DisplayerHandler
{
    private static readonly string speakBubble = "SpeakBubble";
    private static readonly string emojiBubble = "EmojiBubble";

    /// <summary>
    /// One arrow for all players, made on first use by SetCurrentPlayerDisplayer.
    /// </summary>
    [NotCopied] private SceneObject? currentPlayerDisplayer;
    [NotCopied] private readonly Dictionary<int, UI_HPBar> newHPBar_dic = [];
    [NotCopied] private readonly LifeBarSpacing lifeBarSpacing = new();

    /// <summary>Life bars and names make way for what lies behind them.</summary>
    [NotCopied] public bool hidesLifeBars;
    [NotCopied] private readonly Dictionary<int, UI_SpeakBubble> speakBubble_dic = [];
    [NotCopied] private readonly Dictionary<int, UI_EmojiBubble> emojiBubble_dic = [];
    [NotCopied] private readonly Dictionary<int, UI_RecommendFriendBar> RecomendFirendBar_dic = [];

    /// <summary>Gives a token what the game's settings want it to have.</summary>
    public void InitAllDisplay(BattleCharacter character, ClientBattleControllerBase controller)
    {
        var settings = GameDefinitions.Instance;
        if (character.rigMeshRenderer != null) character.rigMeshRenderer.Object.ObjectLayer = LayerNames.Objects.NumberOf(PortraitLayer);
        // The arrow is shared, so after several tokens are set up it stands over the last one
        // until the current player is set.
        SetCurrentPlayerDisplayer(character.headPos, IsSelf(character));
        if (controller.GetConnectionType() is EBattleConnectionType.Demo) InitRecomendFirendBar(character);
        // A battle that is only watched gets no life bars, even if the setting asks for them.
        if (settings.SHOW_POSSESS_HPBAR && !IsQuiet) InitPlayerHPBar(character, controller.dataModel.players.Count);
        if (settings.SHOW_SPEAK_BUBBLE) InitSpeakBubble(character);
        if (settings.SHOW_EMOJI_BUBBLE) InitEmojiWindow(character);
        // InitialCutIn returns at once for other players' tokens, and InitCameraShake searches
        // only while no shake is known, so running both per token does no double work.
        if (settings.SHOW_CUTIN) InitialCutIn(controller.USE_TOP_CUT_IN, character);
        if (settings.SHOW_CAMERA_SHAKE) InitCameraShake();
        if (settings.SHOW_MOTION_ICON) InitialPlayerIcon(character);
    }

    /// <summary>Moves the arrow over the current player.</summary>
    public void SetCurrentPlayerDisplayer(Transform? anchorPoint, bool isSelf)
    {
        if (currentPlayerDisplayer == null) currentPlayerDisplayer = GetAnimationObject("DownwardArrow");
        if (currentPlayerDisplayer == null) return;
        // Shows the arrow again after HideCurrentPlayerDisplayer, which only deactivates it.
        currentPlayerDisplayer.Active = true;
        currentPlayerDisplayer.GetComponent<UI_HeadInfomationBase>()!.SetAnchor(anchorPoint, isSelf);
    }

    /// <summary>Before the first turn and after the last.</summary>
    public void HideCurrentPlayerDisplayer()
    {
        if (currentPlayerDisplayer != null) currentPlayerDisplayer.Active = false;
    }

    public void InitRecomendFirendBar(BattleCharacter character)
    {
        if (Keep(RecomendFirendBar_dic, character, static () => MakeSingle("RecommendFirendBar")) is not { } bar) return;
        bar.SetEnable(true);
        bar.InitRecomendFriendBar(character.playerBaseData, character.headPos, IsSelf(character));
    }

    public void InitPlayerHPBar(BattleCharacter character, int totalPlayer)
    {
        var player = character.playerBaseData;
        if (ClientBattleControllerBase.Instance is not { } battle) return;
        // The pattern covers both modes and the AI test applies to each: in GuildBossFight an AI
        // player gets "HPBar_Boss", a human "HPBar".
        var isBoss = player.info.isAI && battle.battleSetting.gameMode is EGameMode.PvAISpecialSingleMode or EGameMode.GuildBossFight;
        // The template is chosen only when a bar is made; a living bar is reused as it is.
        if (Keep(newHPBar_dic, character, () => MakeSingle(isBoss ? "HPBar_Boss" : "HPBar")) is not { } bar) return;
        // If thisClientIndex matches no player, ElementAtOrDefault gives null and nobody counts as
        // an ally.
        var isAlly = battle.dataModel.players.ElementAtOrDefault(thisClientIndex) is { } self && self.IsAllyOf(player);
        bar.SetEnable(true);
        bar.InitHPBar(player, character.headPos, isAlly, totalPlayer, BattleDisplayUtilities.HasSides(battle.dataModel.players, battle.IsSpectated));
        // The client's own token never shows the ally mark, whatever IsAllyOf says about a player
        // and itself.
        if (bar.allyMark != null) bar.allyMark.Active = isAlly && !IsSelf(character);
    }

    /// <summary>What the shown life bars cover, see <see cref="UI_HPBar.Area"/>.</summary>
    public IEnumerable<SKRect> LifeBarAreas() => newHPBar_dic.Values.Where(Exists).Select(static bar => bar.Area).OfType<SKRect>();

    /// <summary>
    /// Null if the player never got a bar; the entry isn't tested with Exists, so callers must
    /// check that it still lives.
    /// </summary>
    public UI_HPBar? LifeBarOf(int playerIndex) => newHPBar_dic.GetValueOrDefault(playerIndex);

    /// <summary>Refreshes the player's life bar.</summary>
    public void SetPlayerHPBar(PlayerBase player)
    {
        if (newHPBar_dic.TryGetValue(player.playerIndex, out var bar) && bar != null) bar.SetHPValue(player);
    }

    /// <summary>Draws the current player's life bar over the others.</summary>
    public void SetPlayerHPBarLayer(int currentPlayerIndex)
    {
        // OwnersAt sorts bars by sibling index from the highest, so this bar also comes first
        // among the life bars under a point.
        if (newHPBar_dic.TryGetValue(currentPlayerIndex, out var bar) && bar != null) bar.Transform.SetAsLastSibling();
    }

    public void InitSpeakBubble(BattleCharacter character)
    {
        if (Keep(speakBubble_dic, character, () => GetAnimationObject(speakBubble)) is not { } bubble) return;
        bubble.SetAnchor(character.headPos);
        bubble.Initial(character.playerBaseData);
    }

    public void SetSpeakBubble(BattleCharacter character, int dialogIndex)
    {
        if (speakBubble_dic.TryGetValue(character.playerBaseData.playerIndex, out var bubble) && bubble != null) bubble.SetDialog(dialogIndex);
    }

    public void InitEmojiWindow(BattleCharacter character)
    {
        if (Keep(emojiBubble_dic, character, () => GetAnimationObject(emojiBubble)) is not { } bubble) return;
        bubble.SetAnchor(character.headPos);
        bubble.Initial(character);
    }

    /// <summary>Briefly shows the tag that tells whose token this is.</summary>
    public void CreateYouTag(int playerIndex, int playerCounts, Vector3 worldPos, float destroySecond)
    {
        // The place is tested first, so no tag is instantiated when the position can't be put on
        // the canvas.
        if (!StagePlaces.TryGetOnCanvas(worldPos, out var place) || MakeSingle(nameof(PlayerTag)) is not { } tag) return;
        tag.Transform.SetParent(UI_Parent, keepWorldPlace: false);
        tag.GetComponent<PlayerTag>()!.SetSprite(playerIndex, playerCounts);
        tag.Transform.Position = place;
        Destroy(tag, destroySecond);
    }

    /// <summary>Removes the turn arrow, the life bars, the veil and any running beast when the battle ends.</summary>
    public void OnGameFinish()
    {
        RemoveWalkingAnimations();
        HideShowBlackBack();
        ClientBattleControllerBase.Instance?.DeleteStepNumbers();
        HideCurrentPlayerDisplayer();
        // The bars stay in the dictionary, and InitPlayerHPBar enables them again.
        foreach (var bar in newHPBar_dic.Values.Where(Exists)) bar.SetEnable(false);
    }

    protected override void OnFrame() => lifeBarSpacing.Step(newHPBar_dic, Clock.RealFrameTime);

    private bool IsSelf(BattleCharacter character) => character.playerBaseData.playerIndex == thisClientIndex;

    /// <summary>
    /// Clears references only and destroys no object here.
    /// </summary>
    private void ForgetPlayers()
    {
        currentPlayerDisplayer = null;
        newHPBar_dic.Clear();
        speakBubble_dic.Clear();
        emojiBubble_dic.Clear();
        RecomendFirendBar_dic.Clear();
        ForgetPortraits();
    }

    /// <summary>Each player has one, made when it is first needed.</summary>
    private T? Keep<T>(Dictionary<int, T> kept, BattleCharacter character, Func<SceneObject?> make) where T : class
    {
        var index = character.playerBaseData.playerIndex;
        // A destroyed component counts as missing and is replaced. For player 2, the first call
        // makes and stores one, and the next returns it without calling make.
        if (kept.TryGetValue(index, out var known) && Exists(known)) return known;
        // UI_Parent is tested before make runs, so nothing is created that would have no parent.
        if (UI_Parent is not { } parent || make() is not { } made) return null;
        made.Transform.SetParent(parent, keepWorldPlace: false);
        return made.GetComponent<T>() is { } shown ? kept[index] = shown : null;
    }

    /// <summary>
    /// Instantiates the bare template, without the sound, trigger component and self-destruction
    /// that GetAnimationObject adds to effects.
    /// </summary>
    private static SceneObject? MakeSingle(string name) => StaticDataGetter.LoadUISingleObject(name) is { } template ? SceneObject.Instantiate(template) : null;
}
