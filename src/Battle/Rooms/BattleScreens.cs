using Engine;

namespace ZarnGame.Battle;

/// <summary>What the interface does around a battle.</summary>
public static class BattleScreens
{
    extension(OverlapUIManager manager)
    {
        /// <summary>Fills the popups that let players and wonders be chosen. They stay hidden.</summary>
        public void InitPanelAtGameStart(BattleModel dataModel)
        {
            manager.GetPopup<PlayerSelectPanel>().InitPlayersData(dataModel.players);
            manager.GetPopup<BattleWonderBuildPanel>().Init(WonderActionGetter.Instance.getAllowWonderType(dataModel.arenaData));
        }

        /// <summary>In a lesson, shows what its step asks for instead of the refused input.</summary>
        public void ShowForceActionHint(GameOPResultCode resultCode, float time, EForceHintType forceHintType)
        {
            if (ClientBattleControllerBase.Instance?.Script is not { GetIsForceAction: true } lesson) return;
            if (forceHintType == EForceHintType.HintSlot && QuibSlotController.instance is { } marks) marks.SetArrowOnSlot(lesson.CurrentForceSlot);
            if (forceHintType != EForceHintType.HintCard) return;
            manager.GetPanel<BattleInputPanel1>().handPanelV3.ShowForceCard(lesson.CurrentForceHandCard, lesson.CurrentForceSlotCard);
            manager.ShowLifeTimeMessage(resultCode.getDisplayString(), time);
        }

        /// <summary>Clears away what belongs to the battle that has ended.</summary>
        public void CloseAllBattleRelatedUI()
        {
            if (manager.Object.World.FindComponent<DisplayerHandler>() is { } displays) displays.OnGameFinish();
            manager.ClosePopupDirectly(nameof(BattleOptionPanel));
            // It is on no popup stack, so nothing else closes it.
            if (manager.FindLoaded(nameof(BattlePopupInfoPanel)) is BattlePopupInfoPanel info) info.HideAllPanel();
            manager.Hide(nameof(BattleInputPanel1));
            manager.HideAllUIBase<UIBarBase>();
            manager.HideAllUIBase<UICutInBase>();
        }
    }
}

public enum EForceHintType
{
    None = 0,
    HintCard = 1,
    HintSlot = 2,
}
