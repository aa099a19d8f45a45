/*
 * Checks what the battle stage shows around a player's token: attached effects, a possessing god,
 * the arrow over whoever acts, values that fly to a player's block, and emojis. The constructor
 * builds one token for player 1 and places it on the field. The tests then call Displays directly
 * and step or wait on the host where a result needs a frame to appear. Callbacks leave a word in
 * Heard, so a test can tell that whoever waited was released.
 */
using System.Numerics;
using Engine;

namespace ZarnGame;

public class TokenDisplayTests : StageFixture
{
    private readonly BattleCharacter token;

    public TokenDisplayTests()
    {
        token = StaticDataGetter.Templates.Instantiate(HeroTokens.TemplateOf("Zephine/Default"))!.GetComponent<BattleCharacter>()!;
        token.SetPlayerData(new PlayerBase(1));
        token.SetToZarnGamePosition(1, 1);
    }

    [Fact]
    public void AFrozenTokenHasOneBlockOfIceThatGoesWithIt()
    {
        // Frozen twice on purpose: the second call has to find the ice already there, so that both
        // the token's list and displayerParent hold one entry.
        Displays.SetSpecialEffect(token, ESpecialEffect.Freeze, true);
        Displays.SetSpecialEffect(token, ESpecialEffect.Freeze, true);
        Host.Step();
        var ice = Assert.Single(token.list_attachEffect);
        Assert.Single(Displays.displayerParent.Children);

        // The ice is compared after a step, so it may catch up with the token during the frame and
        // need not move in the setter.
        token.Transform.Position = new Vector3(20, 0, 30);
        Host.Step();
        Assert.Equal(token.Transform.Position, ice.Transform.Position);

        // A ride carries the player off, and must not drive about as a block of ice.
        foreach (var isThere in (bool[])[false, true])
        {
            // Hiding the token switches off the ice's renderers a step later, whereas
            // SetCharAndBuffRigVisible below acts on the ice's object at once. Both loops go from
            // false to true, so the return is checked as well as the hiding.
            token.Object.Active = isThere;
            Host.Step();
            Assert.All(ice.Object.GetComponentsInChildren<Renderer>(), part => Assert.Equal(isThere, part.Enabled));
        }

        // Skills that hide their hero do the same.
        foreach (var isThere in (bool[])[false, true])
        {
            token.SetCharAndBuffRigVisible(isThere);
            Assert.Equal(isThere, ice.Object.ActiveInHierarchy);
        }

        Displays.SetSpecialEffect(token, ESpecialEffect.Freeze, false);
        Host.Step();
        Assert.Empty(token.list_attachEffect);
        // The variable still holds its reference, so == can be true here by the engine's own
        // operator for destroyed objects. Assert.Null would look at the reference and fail.
        Assert.True(ice == null);
    }

    [Fact]
    public void EffectsThatStayWithATokenAreDrawnWithItUntilTheyAreRemoved()
    {
        Host.Step();
        var effects = Displays.playerEffectManager;
        // The table is keyed by player and name. Adding a second effect under 1 and "Boost" has to
        // replace the first, which is why one child is left below playerEffectPos.
        effects.AddEffectIntoTable(1, "Boost", effects.CreatePlayerEffect(token.playerEffectPos!, "CarBoosterIdle")!);
        Assert.Equal(token.rigMeshRenderer!.SortingLayer, token.playerEffectPos!.Object.GetComponentInChildren<ParticleSystem>()!.SortingLayer);

        effects.AddEffectIntoTable(1, "Boost", effects.CreatePlayerEffect(token.playerEffectPos!, "CarBoosterIdle")!);
        Host.Step();
        Assert.Single(token.playerEffectPos!.Children);
        effects.RemoveEffect(1, "Boost");
        Assert.Empty(token.list_attachEffect);
        // No token was set up for player 7, so there is nothing to attach to. The callback must
        // run all the same, or whoever waits for the effect would wait forever.
        effects.AddEffect(7, "CarBoosterIdle", null, HearFinish);
        Assert.Equal(["ends"], Heard);
    }

    [Fact]
    public void WhoWaitsForAGodFindsItWithTheToken()
    {
        // The buff is looked up inside the callback, so "True" proves that it was registered by
        // the time the caller was told. The second god has an unknown name and must still call
        // back.
        Displays.ShowPossessGod("PossessGodAngel", token, 7, null, () => Heard.Add($"{token.PossessBuffs.ContainsKey(7)}"));
        Displays.ShowPossessGod("NoSuchGod", token, 8, null, HearFinish);
        Host.Wait(3);

        // Ordinal order puts "True" before "ends", and Reverse turns that round. Sorting makes the
        // check independent of which callback came first.
        Assert.Equal(["ends", "True"], Heard.Order(StringComparer.Ordinal).Reverse());
    }

    [Fact]
    public void TheArrowGoesOverWhoeverActsUntilTheBattleIsOver()
    {
        // The second call reuses the arrow of the first and changes its sprite, so a single child
        // with the rival's picture remains.
        Displays.SetCurrentPlayerDisplayer(token.headPos, isSelf: true);
        Displays.SetCurrentPlayerDisplayer(token.headPos, isSelf: false);
        var arrow = Assert.Single(Displays.displayerParent.Children).Object;
        Assert.Equal("Sprite/Effect/ArrowRival", arrow.GetComponentInChildren<SpriteRenderer>()!.Sprite!.Texture.Name);

        Displays.OnGameFinish();
        Assert.False(arrow.Active);
    }

    [Fact]
    public void GainsFlyToThePlayersBlockWhichWaitsForThem()
    {
        var block = (SampleBlock)new SceneObject("Block").AddComponent(new SampleBlock());
        Displays.InitialInfoPanel(1, block);
        Displays.CreateShowValueWorldToUI(1, 12, Vector3.Zero, EWordType.Mana_Add);
        Displays.CreateShowValueWorldToUI(1, 12, Vector3.Zero, EWordType.HP_Minus);
        // Player 2 has no block registered, so this gain shows its number and nothing flies. Of
        // the three calls, the first one alone reaches the block: one gain, one convergence
        // effect, three numbers.
        Displays.CreateShowValueWorldToUI(2, 12, Vector3.Zero, EWordType.Mana_Add);

        Assert.Equal(1, block.Gains);
        Assert.Single(Displays.UI_Parent!.Object.GetComponentsInChildren<VundoConvergenceEffect>());
        Assert.Equal(3, Displays.UI_Parent!.Object.GetComponentsInChildren<ValueDisplayer>().Count);
    }

    [Fact]
    public void MutedPlayersShowNoEmojisButOnesOwn()
    {
        // Both players share one block, so its list tells which emojis got through: the rival's is
        // dropped by the mute, player 0's own is not.
        var block = (SampleBlock)new SceneObject("Block").AddComponent(new SampleBlock());
        Displays.InitialInfoPanel(0, block);
        Displays.InitialInfoPanel(1, block);
        ClientDataController.Instance.clientLocalData.useEmojiMute = true;
        Displays.SetEmojiWindow(1, "rival");
        Displays.SetEmojiWindow(0, "own");

        Assert.Equal(["own"], block.Emojis);
    }

    /// <summary>
    /// Records what the stage tells a player's block. Both icons lead to its own transform, which
    /// gives flying gains a target, while the times passed to ExpectGain are ignored.
    /// </summary>
    private sealed class SampleBlock : Component, IPlayerBlock
    {
        public int Gains { get; private set; }

        public List<string> Emojis { get; } = [];

        public Transform? LifeIcon => Transform;

        public Transform? ManaIcon => Transform;

        public Transform? Portrait => null;

        public IEnumerable<RectTransform> Parts => [];

        public void ExpectGain(float gapTime, float reachTime) => Gains++;

        public void ShowEmoji(string emojiID) => Emojis.Add(emojiID);
    }
}
