/*
 * Shows what slots do to a token: shifting it for a boxing match, lifting it over others, changing
 * its clothes, and various chest, bomb and shop actions. Show waits for each report, but some
 * motions go on after it, so a test may have to wait longer before it compares positions. Token is
 * looked up anew at each use, which lets a test exchange the character in the middle.
 */
using System.Numerics;
using Engine;

namespace ZarnGame;

/// <summary>What slots do to players on them, and sell them.</summary>
public sealed class SlotDisplayTests : ShownActions
{
    private RigBattleCharacter Token => (RigBattleCharacter)Board.GetCharacter(0)!;

    [Theory]
    [InlineData(false, true, 4)]
    [InlineData(false, false, -4)]
    [InlineData(true, true, -4)]
    [InlineData(true, false, 4)]
    public void BoxersStepAsideAndComeBackAfterThePunch(bool isFlipped, bool isAttacker, float way)
    {
        Token.rigBillboard!.isFlip = isFlipped;
        var home = Token.Transform.Position;
        Show(new GloveSlot_PlayerShiftDA(0, isAttacker, isShifting: true));
        // The distance to the expected place may be up to 1, so the shift need not be exact.
        Assert.Equal(0, Vector3.Distance(home + new Vector3(way, 0, way), Token.Transform.Position), 1f);

        Show(new GloveSlot_PlayerShiftDA(0, isAttacker, isShifting: false));
        // The way back is reported before it is finished. Only after 1.5 s more must the token
        // stand exactly at home.
        Assert.NotEqual(home, Token.Transform.Position);
        Host.Wait(1.5);
        Assert.Equal(home, Token.Transform.Position);
    }

    [Fact]
    public void WhoBoxesIsDrawnOverTheOthers()
    {
        var rival = (RigBattleCharacter)Board.GetCharacter(1)!;
        // Kept before the change, as switching back must restore this very layer.
        var usual = rival.meshRenderer!.SortingLayer;
        Show(new GloveSlot_HittedPlayerLayerChangeDA(1, isChangingLayer: true, notCurrentPlayerButNeedToChangeMaterial: true, additionalSortingOrder: 7));
        Assert.Equal(("FrontObjectLayer", 357), (rival.meshRenderer.SortingLayer, rival.meshRenderer.Order));
        Show(new GloveSlot_HittedPlayerLayerChangeDA(1, isChangingLayer: false, notCurrentPlayerButNeedToChangeMaterial: true, additionalSortingOrder: 0));
        Assert.Equal((usual, 301), (rival.meshRenderer.SortingLayer, rival.meshRenderer.Order));
    }

    [Fact]
    public void EveryShowOfASlotIsOverSomeTime()
    {
        Show(new PassChestSlotDA(0, MapSlotChestType.ChestLeft, new MapSlotCoordinate(1, 1)));
        Show(new ChestSlotAtkBuffPerformanceDA(0, 0));
        Show(new PassTimeBombBulletPerformanceDA("TimeBombBullet", new MapSlotCoordinate(1, 1), 0));
        // An unknown bullet name must not keep the action from being reported.
        Show(new PassTimeBombBulletPerformanceDA("No such bomb", new MapSlotCoordinate(1, 1), 0));
        // There is no store on the screen that the ingredients could fly to.
        Show(new ModifyPlayerIngredientDA(0, EGuildBossFightIngredientType.Fork, 2, useSound: false, shouldLog: false));
        // An amount of zero must be reported as well.
        Show(new ModifyPlayerIngredientDA(0, EGuildBossFightIngredientType.Fork, 0, useSound: false, shouldLog: false));
        Show(new FinishBuyIngredientDA(0, buyOrNot: true, manaEnoughToBuy: false, isServerForceAction: true));
    }

    [Fact]
    public void ABoostedHeroChangesHisClothes()
    {
        Show(new ChangePipkin_MafiaSkinDA(0, isBoostOn: true));
        // The usual hero of the board has no boosted clothes, so the skeleton's name must stay the
        // hero's own.
        Assert.Equal(Token.GetComponentInChildren<HeroFigure>()!.hero, Worn());

        // Puts a token of the right hero in seat 0, so the same action now has clothes to change.
        Board.playerBehaList[0] = SceneObject.Instantiate(StaticDataGetter.FindAsset<SceneObject>("", HeroTokens.TemplateOf("Pipkin/Mafia"))!)
            .GetComponent<BattleCharacter>()!;
        Show(new ChangePipkin_MafiaSkinDA(0, isBoostOn: true));
        Assert.Equal("Pipkin_Mafia/BOOSTER", Worn());
        Show(new ChangePipkin_MafiaSkinDA(0, isBoostOn: false));
        Assert.Equal("Pipkin_Mafia", Worn());

        // Reads the skeleton at each call, because the action may have exchanged it.
        string Worn() => Token.GetComponentInChildren<SkeletonRenderer>()!.Skeleton!.Name;
    }
}
