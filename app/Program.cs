using Vornic.Content;

GameContent.Register();
