Console.WriteLine("Tolvane Fight");
