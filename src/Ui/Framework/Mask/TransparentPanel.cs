/*
 * Takes its behaviour from MaskPanel; the separate type gives it its own table entry.
 */
namespace ZarnGame.Ui;

public class TransparentPanel : MaskPanel;
