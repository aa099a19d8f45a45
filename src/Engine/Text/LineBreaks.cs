namespace Engine;

/// <summary>Where a line may end: at blanks, behind hyphens, and between the signs of scripts without blanks, unless they make one word.</summary>
public static class LineBreaks
{
    /// <summary>Closing marks, and Chinese endings, as in 骰子, 你們, 右鍵, 這裡 and 開始吧.</summary>
    private const string NeverFirst = "，。、；：？！）］｝〉》」』】〕”’…—～・ー々％·,.;:?!)]}%\u2019\u201D子們鍵裡的嗎吧呢";

    /// <summary>Opening marks, and Chinese beginnings, as in 第三, 每次, 最後, 一個, 這張 and 不會.</summary>
    private const string NeverLast = "（［｛〈《「『【〔“‘＄￥([{$¥£€#第每最一這那不";

    /// <summary>The frequent words of two signs.</summary>
    private const string Words =
        "傷害 受傷 受到 得到 獲得 造成 攻擊 防禦 炸彈 飛彈 爆炸 範圍 周圍 身邊 身旁 旁邊 敵人 對手 隊友 英雄 玩家 奇觀 主人 棋盤 格子 回合 對戰 結束 直到 " +
        "卡牌 牌組 派對 競技 技場 公會 成員 好友 活動 獎勵 獎盃 寶箱 鑽石 金幣 法力 生命 皇冠 通行 行證 積分 得分 碎片 商店 技能 " +
        "東西 自己 其他 所有 沒有 可以 已經 只能 開始 準備 打開 升級 使用 繼續 幫忙 治療 結凍 引爆 佈置 裡面 相同 同樣 也算 " +
        "而且 達成 擲骰 時間 小時 下次 現在 等級 友誼 誼賽 禮物 任務 目標 神明 邀請 領取 選擇 恢復 效果 建造 免費 什麼 排行 行榜 伺服 服器";

    public static bool IsBlank(char c) => c is ' ' or '\t' or '\u3000' or '\u200B';

    /// <summary>Whether a line may end before that character, which isn't the first.</summary>
    public static bool IsAllowed(string text, int index)
    {
        var (before, after) = (text[index - 1], text[index]);
        if (IsBlank(after) || after == '\n') return false;
        if (IsBlank(before)) return index < 2 || !IsCount(text[index - 2], after);
        if (before == '-') return char.IsLetter(after);
        if (!StandsAlone(before) && !StandsAlone(after)) return false;
        // A doubled sign is one word.
        return before != after && !NeverFirst.Contains(after) && !NeverLast.Contains(before) && before != '\u00A0' && after != '\u00A0'
            && !IsCount(before, after) && !Words.AsSpan().Contains([before, after], StringComparison.Ordinal);
    }

    /// <summary>A number belongs to what it counts, as in 第 3 關 and 100 點.</summary>
    private static bool IsCount(char before, char after) => char.IsAsciiDigit(before) ? StandsAlone(after) : before == '第' && char.IsAsciiDigit(after);

    /// <summary>Chinese and Japanese signs, and the wide punctuation that goes with them.</summary>
    public static bool StandsAlone(char c) =>
        c is >= '\u2E80' and <= '\uA4CF' or >= '\uF900' and <= '\uFAFF' or >= '\uFF00' and <= '\uFF60' || char.IsSurrogate(c);
}
